import type { PageList } from '@/navigation/router/pageList';

/** Games and campaigns. */
export const pages: PageList = {
  'root.gameInApp.home': () => import('./marketing-game'),
};
