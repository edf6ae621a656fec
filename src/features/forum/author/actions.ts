import { action } from '@/core/store/action';
import type { PostsPage } from '../posts/records';

const type = (name: string) => `vantorix/forum/PostsListByAuthor/${name}`;

interface PostsByAuthorRequest {
  /** In lower case; the operator when absent. */
  author?: string;
  page?: number;
  /** Begins the list anew. Else the page joins those before it. */
  initial?: boolean;
}

export const loadPostsByAuthor = action<PostsByAuthorRequest>(type('LOAD_POSTS_BY_AUTHOR'));
export const loadPostsByAuthorSuccess = action<PostsPage & { author: string }>(type('LOAD_POSTS_BY_AUTHOR_SUCCESS'));
export const loadPostsByAuthorError = action<{ error: { message: string }; author: string }>(
  type('LOAD_POSTS_BY_AUTHOR_ERROR'),
);
