/*
 * Combines the post as it came with what the store knows about the user's like. The store wins
 * where it has an entry; otherwise the heart is empty and the count is the post's own.
 */
import { useDispatch, useSelector } from 'react-redux';
import { promptForLogin, setAfterLoginState, useIsLoggedIn } from '@/core/session';
import type { RootState } from '@/core/store';
import { getPostDetailsToParams } from '../posts';
import type { ForumPost } from '../posts/records';
import { likePost, unlikePost } from './actions';
import { selectPostInteraction } from './slice';

/** Whether the user likes a post, how many do, and what a press on the heart does. */
export function usePostLike(post: ForumPost) {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const known = useSelector((state: RootState) => selectPostInteraction(state, post.id));
  // Entries count for a signed-in user only; a stranger sees the plain post.
  const own = isLoggedIn ? known : undefined;
  const isLiked = own?.liked_by_current_user ?? false;
  const press = () => {
    if (isLoggedIn) return void dispatch((isLiked ? unlikePost : likePost)({ id: post.id }));
    // Set before the prompt, so that the login finds where to return to.
    setAfterLoginState(getPostDetailsToParams(post));
    promptForLogin();
  };
  return { isLiked, count: own?.likes_count ?? post.likes_count, press };
}
