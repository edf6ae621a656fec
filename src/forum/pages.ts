import type { PageList } from '@/navigation/router/pageList';

const post = () => import('./post');

/** What people write and read. */
export const pages: PageList = {
  'root.postDetails': post,
  'root.postDetailsLegacy': post,
  'root.submitPost': () => import('./submit'),
};
