/*
 * Shows the title of the mainnet post in the reader's language and opens that post when pressed.
 * Title and post are picked together from one table, so the link leads to the text it announces.
 */
import { Pressable, StyleSheet } from 'react-native';
import { useStateGo } from '@/core/location';
import { getPostDetailsToParams } from '@/features/forum/posts';
import { getCurrentLocale } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

/**
 * Serves as the fallback and as the shape of the other entries, each of which needs a title, an id
 * and a canonical.
 */
const english = {
  title: 'Vantorix Network (KOVRA) Mainnet Announcement',
  post: { id: 107295, canonical: 'vantorix-network-kovra-mainnet-announcement' },
};

/** Each language has a post of its own. */
const announcements: Partial<Record<string, typeof english>> = {
  vi: {
    title: 'Thông báo khởi chạy Mainnet Vantorix Network (KOVRA)',
    post: { id: 107294, canonical: 'vantorix-network-kovra-mainnet-chinh-thuc-khoi-chay' },
  },
  es: {
    title: 'Anuncio: Vantorix Network (KOVRA) Mainnet',
    post: { id: 107625, canonical: 'vantorix-network-kovra-mainnet-announcement-es' },
  },
};

export function KovraMainetAnnouncement() {
  const stateGo = useStateGo();
  // Looked up at each draw: "es" finds post 107625, while "fr" has no entry and gets the English
  // post 107295.
  const { title, post } = announcements[getCurrentLocale()] ?? english;
  return (
    <Pressable
      testID="kovra-mainet-announcement"
      role="link"
      style={styles.row}
      onPress={() => stateGo(getPostDetailsToParams(post))}
    >
      <VText bold color="white" style={styles.title}>
        {title}
      </VText>
      <Icon name="arrow-right" size={30} color="white" />
    </Pressable>
  );
}

/**
 * The title takes the free width, which keeps the arrow at the end and lets a long title wrap.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    flexGrow: 1,
  },
  title: { flex: 1 },
});
