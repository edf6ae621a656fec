/*
 * Gives the larger of two numbers: the post's own count, and the loaded comments and answers that
 * this reader may see. With 25 counted and 10 loaded it stays 25; once 26 are held, it becomes 26.
 */
import { useSelector } from 'react-redux';
import { isShownTo } from '@/core/discussions';
import { useCurrentUser } from '@/core/session';
import type { RootState } from '@/core/store';
import type { ForumPost } from '../posts/records';
import { selectPostComments } from './slice';

/** How many comments a post has, with those that came after it was counted. */
export function useCommentsCount(post: Pick<ForumPost, 'id' | 'comments_count'>) {
  // Undefined when there is no current user.
  const reader = useCurrentUser()?.username;
  const { comments } = useSelector((state: RootState) => selectPostComments(state, post.id));
  const seen = Object.values(comments)
    .flatMap(comment => [comment, ...Object.values(comment.children.replies)])
    .filter(isShownTo(reader));
  return Math.max(post.comments_count ?? 0, seen.length);
}
