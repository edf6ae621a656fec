import type { PageList } from '@/navigation/router/pageList';

const forum = () => import('./page');
const post = () => import('./post');

/** What people write and read, and the search for it. */
export const pages: PageList = {
  'landing.forum': forum,
  'root.forum': forum,
  'root.seriesDetails': () => import('./series/page'),
  'root.author': () => import('./author'),
  'root.postDetails': post,
  'root.postDetailsLegacy': post,
  'root.submitPost': () => import('./submit'),
  'root.globalSearch': () => import('./global-search'),
};
