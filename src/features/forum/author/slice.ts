/*
 * Keeps one paged list for each author, by name. The reducers only pick the list by its author;
 * beginning, joining and failing are left to the helpers shared with the other posts.
 */
import { defineSlice } from '@/core/store';
import { addPage, beginPage, failPage, type PagedPosts } from '../posts';
import { loadPostsByAuthor, loadPostsByAuthorError, loadPostsByAuthorSuccess } from './actions';

/**
 * Must be in lower case: the container lowers the name before it looks for the list, while the
 * default below takes it as it stands.
 */
export const OPERATOR = 'vantorix';

/** The posts of each author. */
export const postsListByAuthorSlice = defineSlice({
  key: 'postsListByAuthor',
  initial: {} as Partial<Record<string, PagedPosts>>,
  on: on => {
    on(loadPostsByAuthor, (lists, { author = OPERATOR, initial }) => beginPage(lists, author, initial));
    on(loadPostsByAuthorSuccess, (lists, { author, ...page }) => addPage(lists, author, page));
    on(loadPostsByAuthorError, (lists, { author, error }) => failPage(lists, author, error));
  },
});
