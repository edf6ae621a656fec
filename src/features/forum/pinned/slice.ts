/*
 * Holds the pinned posts with their loading and error state, driven by the three actions.
 */
import { defineSlice } from '@/core/store';
import type { ForumPost } from '../posts/records';
import { loadPinnedPosts, loadPinnedPostsError, loadPinnedPostsSuccess } from './actions';

export const pinnedPostsSlice = defineSlice({
  key: 'pinnedPosts',
  initial: { posts: [] as ForumPost[], loading: false, error: null as string | null },
  on: on => {
    // Spreading the old state keeps the posts visible during a reload. A failure, by contrast,
    // empties the list and keeps only the message.
    on(loadPinnedPosts, state => ({ ...state, loading: true, error: null }));
    on(loadPinnedPostsSuccess, (_, { posts }) => ({ posts, loading: false, error: null }));
    on(loadPinnedPostsError, (_, { error }) => ({ posts: [], loading: false, error: error.message }));
  },
});
