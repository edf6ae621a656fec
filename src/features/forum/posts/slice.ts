/*
 * Keeps one paged list for each group, under the group's name, and leaves every change to the
 * functions of pagedPosts. A load marks the list as loading; the success or error that the routine
 * puts then settles it.
 */
import { useSelector } from 'react-redux';
import { defineSlice, type RootState } from '@/core/store';
import { loadPosts, loadPostsError, loadPostsSuccess } from './actions';
import { addPage, beginPage, failPage, type PagedPosts } from './pagedPosts';

/**
 * The routine uses it too, so a load without a group begins and ends under the same key.
 */
export const DEFAULT_GROUP = 'news';

/** The posts of each group. */
export const postsListSlice = defineSlice({
  key: 'postsList',
  initial: {} as Partial<Record<string, PagedPosts>>,
  on: on => {
    on(loadPosts, (lists, { group = DEFAULT_GROUP, initial }) => beginPage(lists, group, initial));
    on(loadPostsSuccess, (lists, { group, ...page }) => addPage(lists, group, page));
    on(loadPostsError, (lists, { group, error }) => failPage(lists, group, error));
  },
});

/** Absent until somebody asked for them. */
export const usePostsOf = (group: string) =>
  useSelector((state: RootState): PagedPosts | undefined => postsListSlice.select(state)[group]);
