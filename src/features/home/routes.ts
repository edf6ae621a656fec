import type { RoutesMap } from '@/core/location/records';

/** Pages that introduce one thing to people who follow a link from outside, and price alerts. */
export const routes = {
  'root.vnMarket': { url: '/vn-market', data: { noFooterMargin: true } },
  'root.mirvalo': { url: '/mirvalo', data: { noFooterMargin: true } },
  'root.introduceKovra': { url: '/introduce-kovra', data: { noFooter: true, noFooterMargin: true } },
  'root.priceAlert': { url: '/price-alert', data: { access: 'user' } },
} satisfies RoutesMap;
