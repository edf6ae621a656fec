/*
 * Pairs the names of routes with functions that import their pages, so a page's code is asked for
 * only when its function is called.
 */
import { NOT_FOUND } from '@/core/location/actions';
import type { PageList } from '../router/pageList';

/** Pages that belong to no area of the exchange. */
export const pages: PageList = {
  'root.notifications': () => import('./notifications/NotificationsPage'),
  'root.fiatPartnerNetworkView': () => import('./FiatPartnerNetworkView'),
  'root.qrcode': () => import('./qr-code/QrCodePage'),
  'root.maintenance': () => import('./MaintenancePage'),
  // The same constant is the key in `firstRoutes`, which keeps route and page together.
  [NOT_FOUND]: () => import('./NotFoundPage'),
};
