import type { PageList } from '@/navigation/router/pageList';

/** What somebody owns. */
export const pages: PageList = {
  'root.coin-info': () => import('./dashboard/wallets/coin-info'),
  'root.dashboard.wallets': () => import('./dashboard/wallets/page'),
  'root.fees': () => import('./coin/fees'),
};
