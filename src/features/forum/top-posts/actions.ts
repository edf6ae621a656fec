import { action } from '@/core/store/action';
import type { ForumPost } from '../posts/records';

const type = (name: string) => `vantorix/forum/PostsList/${name}`;

/** Of a group, or of all; here, or in another country. */
export const loadTopPosts = action<{ group?: string; countryCode?: string }>(type('LOAD_TOP_POSTS'));
export const loadTopPostsSuccess = action<{ posts: ForumPost[]; group: string }>(type('LOAD_TOP_POSTS_SUCCESS'));
export const loadTopPostsError = action<{ error: string; group: string }>(type('LOAD_TOP_POSTS_ERROR'));
