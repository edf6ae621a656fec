import { action } from '@/core/store/action';
import type { PostsPage } from './records';

const type = (name: string) => `vantorix/forum/PostsList/${name}`;

interface PostsRequest {
  /** "all" is every group together; the news when absent. */
  group?: string;
  page?: number;
  perPage?: number;
  /** Begins the list anew. Else the page joins those before it. */
  initial?: boolean;
  /** The list is a short part of the page about all groups. */
  isTabAll?: boolean;
  isMobileHomePageSection?: boolean;
  refreshingScreen?: string;
}

export const loadPosts = action<PostsRequest>(type('LOAD_POSTS'));
export const loadPostsSuccess = action<PostsPage & { group: string }>(type('LOAD_POSTS_SUCCESS'));
export const loadPostsError = action<{ error: { message: string }; group: string }>(type('LOAD_POSTS_ERROR'));
