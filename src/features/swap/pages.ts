import type { PageList } from '@/navigation/router/pageList';

/** Swaps, and the pools that they go through. */
export const pages: PageList = {
  'root.ammPositionDetails': () => import('./liquidity/position-details'),
  'root.pool': () => import('./liquidity/page'),
  'root.swapAmmDetails': async () => (await import('./orders/details')).SwapAmmDetailsPage,
  'root.swapAmmLimitDetails': async () => (await import('./orders/details')).SwapAmmLimitDetailsPage,
  'root.swapDetails': async () => (await import('./orders/details')).SwapDetailsPage,
  'root.swapForm': () => import('./quote/form'),
  'root.swapHistory': () => import('./orders/history'),
};
