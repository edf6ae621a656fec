import type { PageList } from '@/navigation/router/pageList';

/** What coins cost, now and earlier. */
export const pages: PageList = {
  'root.chart': () => import('./chart/ChartPage'),
};
