/*
 * Draws the heart of a post in one of two forms, chosen by the mode. Both take their state and
 * their press from usePostLike, so two hearts of the same post on one screen turn together.
 */
import { Pressable, StyleSheet } from 'react-native';
import { beforeValue, translate } from '@/i18n';
import { touchTarget } from '@/ui/base/touchTarget';
import { Icon } from '@/ui/classic/Icon';
import { PlainText } from '@/ui/classic/PlainText';
import type { ForumPost } from '../posts/records';
import { PostLikeButtons } from './PostLikeButtons';
import { usePostLike } from './usePostLike';

interface Props {
  post: ForumPost;
  /** "button" stands below a post, the small one in lists. */
  mode?: 'button';
}

/** The heart of a post. */
export const PostLike = ({ post, mode }: Props) =>
  mode === 'button' ? <PostLikeButtons post={post} /> : <SmallPostLike post={post} />;

/**
 * The hook is called here and not in PostLike, which only chooses. The label replaces the inner
 * text for screen readers, so it has to carry the number too: for a liked post with 4 likes, the
 * words for taking it back and then 4.
 */
function SmallPostLike({ post }: { post: ForumPost }) {
  const { isLiked, count, press } = usePostLike(post);
  return (
    <Pressable
      testID="post-like-count"
      role="button"
      aria-label={`${beforeValue(translate(isLiked ? 'forum_unlike' : 'forum_like'))}${count}`}
      onPress={press}
      style={styles.heart}
    >
      <Icon icon={isLiked ? 'like-active' : 'like'} color="secondary" />
      <PlainText size={16} color="base-light">
        {count}
      </PlainText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  heart: { flexDirection: 'row', alignItems: 'center', gap: 8, ...touchTarget(24) },
});
