/*
 * Keeps one list per post group, each with its own loading flag and error, so loading one group
 * leaves the others as they are.
 */
import { defineSlice } from '@/core/store';
import type { ForumPost } from '../posts/records';
import { loadTopPosts, loadTopPostsError, loadTopPostsSuccess } from './actions';

interface TopPostsList {
  loading: boolean;
  error: string | null;
  posts: ForumPost[];
}

/** The most read posts of each group. */
export const topPostsSlice = defineSlice({
  key: 'topPosts',
  initial: {} as Partial<Record<string, TopPostsList>>,
  on: on => {
    // Posts already there stay while the group is loaded again; only a failure empties them.
    on(loadTopPosts, (lists, { group = 'all' }) => ({
      ...lists,
      [group]: { posts: lists[group]?.posts ?? [], loading: true, error: null },
    }));
    on(loadTopPostsSuccess, (lists, { group, posts }) => ({
      ...lists,
      [group]: { posts, loading: false, error: null },
    }));
    on(loadTopPostsError, (lists, { group, error }) => ({ ...lists, [group]: { posts: [], loading: false, error } }));
  },
});
