import { promptForLogin, setAfterLoginState } from '@/core/session';
import { getPostDetailsToParams } from '../posts';
import type { ForumPost } from '../posts/records';

/** Only users write. Whoever logs in for it comes back to the post. */
export function logInForPost(post: Pick<ForumPost, 'id' | 'slug'>) {
  setAfterLoginState(getPostDetailsToParams(post));
  promptForLogin();
}
