import type { PageList } from '@/navigation/router/pageList';

/** People who turn local money into the exchange's and back, for a small income. */
export const pages: PageList = {
  'root.fiatAgency': () => import('./page'),
};
