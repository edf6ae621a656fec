import type { PageList } from '@/navigation/router/pageList';

const post = () => import('./post');

/** What people write and read, and the search for it. */
export const pages: PageList = {
  'root.postDetails': post,
  'root.postDetailsLegacy': post,
  'root.submitPost': () => import('./submit'),
  'root.globalSearch': () => import('./global-search'),
};
