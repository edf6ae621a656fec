import { NOT_FOUND } from '@/navigation/actions';
import type { PageList } from '@/navigation/router/pageList';

/**
 * Every page that exists, by the state whose address opens it; `landing.<area>` is what the front door shows there. A
 * feature adds its line when it is done: from then on menus, tabs and links lead to it. Each module holds a `PageModule`
 * and is fetched when it is first opened.
 */
export const pages: PageList = {
  'landing.market': () => import('@/p2p/offers/landing/MarketPage'),
  'root.notifications': () => import('@/navigation/pages/notifications/NotificationsPage'),
  'root.chart': () => import('@/core/chart/ChartPage'),
  'root.maintenance': () => import('@/navigation/pages/MaintenancePage'),
  'root.tesUI.atoms': () => import('@/ui/test-pages/TestAtomsUI'),
  'root.tesUI.videoModal': () => import('@/ui/test-pages/TestVideoModalUI'),
  [NOT_FOUND]: () => import('@/navigation/pages/NotFoundPage'),
};
