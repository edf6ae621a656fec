import type { PageList } from '@/navigation/router/pageList';

/** Swaps, and the pools that they go through. */
export const pages: PageList = {
  'root.ammPositionDetails': () => import('./liquidity/position-details'),
  'root.pool': () => import('./liquidity/page'),
  'root.swapForm': () => import('./quote/form'),
};
