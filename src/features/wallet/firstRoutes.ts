import type { RoutesMap } from '@/core/location/records';

/** What strangers ask about money, and what locked balances need. */
export const firstRoutes = {
  'root.createUnblockBalanceRequest': {
    url: '/create-unblock-balance-request',
    data: { access: 'user', noTitle: true },
  },
  'root.fees': { url: '/fees', data: { title: 'fees_title', noTitle: true } },
} satisfies RoutesMap;
