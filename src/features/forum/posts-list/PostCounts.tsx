/*
 * Sets the likes of a post beside the number of its comments. For screen readers icon and number
 * are one image, whose label puts the word for comments before the count, since the number alone
 * would not say what it counts.
 */
import { StyleSheet, View } from 'react-native';
import { beforeValue, translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { PlainText } from '@/ui/classic/PlainText';
import { PostLike } from '../likes';
import type { ForumPost } from '../posts/records';

/** How many people like a post, and how many wrote about it. */
export const PostCounts = ({ post }: { post: ForumPost }) => (
  <View style={styles.row}>
    <PostLike post={post} />
    <View
      testID="comment-count"
      role="img"
      aria-label={`${beforeValue(translate('comments'))}${post.comments_count}`}
      style={styles.count}
    >
      <Icon icon="comment" color="secondary" />
      <PlainText size={16} color="base-light">
        {post.comments_count}
      </PlainText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 24 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
