/*
 * Keeps the forum posts in the store, one list for each group. `loadPosts` marks its group as
 * loading, and the success or error that follows, carrying the same group, ends that. The hooks
 * read one field of one group, so news in another group does not redraw their component.
 */
import { useSelector } from 'react-redux';
import { defineSlice, type RootState } from '@/core/store';
import { loadPosts, loadPostsError, loadPostsSuccess } from './actions';
import type { ForumPost, PostsMeta } from './records';

interface PostsList {
  loading: boolean;
  error: string | null;
  posts: ForumPost[];
  meta?: PostsMeta;
}

/**
 * The saga takes its default from here as well: with two different defaults, an answer would land
 * in another list than its request.
 */
export const DEFAULT_GROUP = 'news';
const empty: PostsList = { loading: false, error: null, posts: [] };

/** The posts of each group, page after page. */
export const postsListSlice = defineSlice({
  key: 'postsList',
  initial: {} as Partial<Record<string, PostsList>>,
  on: on => {
    // Without `initial` the posts already there stay while the next page loads.
    on(loadPosts, (lists, { group = DEFAULT_GROUP, initial }) => {
      const { posts, meta } = lists[group] ?? empty;
      return { ...lists, [group]: { loading: true, error: null, posts: initial ? [] : posts, meta } };
    });
    // With 9, 8, 7 in the list, a page of 7, 6, 5 adds just 6 and 5. After `initial` the list is
    // empty, so the page is taken whole.
    on(loadPostsSuccess, (lists, { group, posts, meta }) => {
      const before = lists[group]?.posts ?? [];
      // A new post moves the others on: the last ones of a page come again on the next.
      const more = posts.filter(({ id }) => !before.some(one => one.id === id));
      return { ...lists, [group]: { loading: false, error: null, posts: [...before, ...more], meta } };
    });
    on(loadPostsError, (lists, { group, error }) => ({
      ...lists,
      [group]: { ...empty, error: error.message, meta: lists[group]?.meta },
    }));
  },
});

/**
 * `undefined` for a group without a list. A fallback such as `?? []` would be a new array each
 * time and make `useSelector` redraw for nothing.
 */
export const selectPostsByGroup = (state: RootState, group: string) => postsListSlice.select(state)[group]?.posts;
export const usePosts = (group: string) => useSelector((state: RootState) => selectPostsByGroup(state, group));

const selectPostsLoadingByGroup = (state: RootState, group: string) => postsListSlice.select(state)[group]?.loading;
/** Absent until somebody asked for them. */
export const usePostsLoading = (group: string) =>
  useSelector((state: RootState) => selectPostsLoadingByGroup(state, group));
