/*
 * Offers the handbook's download panel next to a picture of its cover, side by side on wide
 * screens and stacked on narrow ones. Only the narrow layout gives the section a title.
 */
import { StyleSheet, View } from 'react-native';
import { settings } from '@/platform/settings';
import { VImage } from '@/ui/components/VImage';
import { useLgScreen } from '@/ui/kit/config/screens';
import { HandbookDownloadPanel } from '../handbook';
import { CampaignSection } from '../landing';

/** The handbook beside its cover. Some builds have none to give. */
export function CryptoEbook() {
  // Hooks have to run on each render in the same order, so this stands before the early return.
  const isWide = useLgScreen();
  if (!settings.HANDBOOK_URL) return null;
  return (
    <CampaignSection title={isWide ? undefined : 'Cryptocurrency Handbook'}>
      <View style={isWide ? styles.row : styles.column}>
        <View style={isWide && styles.half}>
          <VImage src="/solvira-visual/crypto-ebook.png" lazyload={false} />
        </View>
        <View style={isWide && styles.half}>
          <HandbookDownloadPanel />
        </View>
      </View>
    </CampaignSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  column: { gap: 24 },
  half: { flex: 1 },
});
