/*
 * Defines the request for pinned posts and its two outcomes, which the routine dispatches and the
 * slice turns into state.
 */
import { action } from '@/core/store/action';
import type { ForumPost } from '../posts/records';

const type = (name: string) => `vantorix/forum/PostsList/${name}`;

export const loadPinnedPosts = action(type('LOAD_PINNED_POSTS'));
export const loadPinnedPostsSuccess = action<{ posts: ForumPost[] }>(type('LOAD_PINNED_POSTS_SUCCESS'));
export const loadPinnedPostsError = action<{ error: { message: string } }>(type('LOAD_PINNED_POSTS_ERROR'));
