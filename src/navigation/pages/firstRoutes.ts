import { NOT_FOUND } from '@/core/location/actions';
import type { RoutesMap } from '@/core/location/records';

/** Pages that belong to no area of the exchange. */
export const firstRoutes = {
  'root.notifications': {
    url: '/notifications',
    data: { access: 'user', noSEO: true, title: 'cano_title_root_notifications', noTitle: true },
    reloadOnSearch: false,
  },
  'root.maintenance': { url: '/maintenance' },
  [NOT_FOUND]: { data: { noFooterMargin: true } },
} satisfies RoutesMap;
