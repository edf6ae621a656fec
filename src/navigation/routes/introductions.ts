import type { RoutesMap } from '@/core/location/records';

/** Pages that introduce one thing to people who follow a link from outside. */
export const introductionRoutes = {
  'root.vnMarket': { url: '/vn-market', data: { noFooterMargin: true } },
  'root.mirvalo': { url: '/mirvalo', data: { noFooterMargin: true } },
  'root.introduceKovra': { url: '/introduce-kovra', data: { noFooter: true, noFooterMargin: true } },
} satisfies RoutesMap;
