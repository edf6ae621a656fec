import type { PageList } from '@/navigation/router/pageList';

/** The front page and what it leads to first. */
export const pages: PageList = {
  'root.tradePromoted': () => import('./sections/promoted/PromotedPage'),
  'root.earnPromoted': () => import('./sections/promoted/PromotedPage'),
};
