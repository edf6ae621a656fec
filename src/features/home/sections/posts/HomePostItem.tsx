/*
 * Lays out one forum post as a row, with its time and title on the left and its cover on the
 * right. The content is built once and then put either into a pressable that carries the link to
 * the post, or into a plain view where the details page is not built.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { formatDateTime } from '@/core/dates';
import { usePageLink } from '@/core/location/pageLink';
import { getPostDetailsToParams } from '@/features/forum/posts';
import type { ForumPost } from '@/features/forum/posts/records';
import { isBuilt } from '@/navigation';
import { VImage } from '@/ui/classic/VImage';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

/** A post in a few words, and the way to all of them. */
export function HomePostItem({ post }: { post: ForumPost }) {
  // Stands above the early return because hooks must run in the same order on every render;
  // without a details page the link is just not used.
  const link = usePageLink(getPostDetailsToParams(post, { utm_source: 'homepage_news' }));
  const content = (
    <>
      <View style={styles.words}>
        <VText testID="post-item-published-at" color="text600">
          {formatDateTime(post.published_at_timestamp)}
        </VText>
        <VText testID="post-item-title" type="l2" numberOfLines={2}>
          {post.title}
        </VText>
      </View>
      <View testID="post-item-img" style={styles.picture}>
        <VImage src={post.cover_image_url} height={72} borderRadius={5} />
      </View>
    </>
  );
  const row = { testID: `post-item-${post.id}`, style: styles.row };
  // The plain view keeps the same testID and style but gets no link props, so the row offers no
  // link to a missing page.
  if (!isBuilt('root.postDetails')) return <View {...row}>{content}</View>;
  return (
    <Pressable {...row} {...link}>
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 12, borderTopWidth: 1, borderTopColor: COLORS.gray100 },
  words: { flex: 8, gap: 2 },
  picture: { flex: 4 },
});
