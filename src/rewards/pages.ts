import type { PageList } from '@/navigation/router/pageList';

/** What people get beside their trades. */
export const pages: PageList = {
  'root.gamehub.items': () => import('./gamehub/items'),
  'root.gamehub.preview': () => import('./gamehub/preview'),
};
