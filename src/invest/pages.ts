import type { PageList } from '@/navigation/router/pageList';

/** Money that works: investments, loans and funds. */
export const pages: PageList = {
  'landing.invest': () => import('./investments/coins/list'),
  'root.dashboard.investments': () => import('./investments/list'),
  'root.invest': () => import('./investments/coins/list'),
  'root.investmentDetails': () => import('./investments/details'),
};
