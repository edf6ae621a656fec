/*
 * Ties route names to their addresses and page data. The check against RoutesMap keeps the literal
 * names, so other code can still be typed by them.
 */
import type { RoutesMap } from '@/core/location/records';

/**
 * Literal because of `as const`: as a plain string, "user" could fit a narrower access type no
 * longer.
 */
const forUsers = { access: 'user' } as const;

/** Rewards that wait, games and gifts. */
export const routes = {
  'root.dashboard.frozenBalances': { url: '/dashboard/frozen-balances/:coinCurrency', data: forUsers },
  'root.gamehub.items': { url: '/gamehub', data: { dynamicMetaImage: true } },
  'root.gamehub.preview': {
    url: '/gamehub/:id([a-zA-Z0-9-_]+)?',
    data: { noTitle: true, dynamicMetaImage: true },
  },
  'root.rewardCenter.items': { url: '/reward-center', data: { noFooterMargin: true, access: 'user' } },
} satisfies RoutesMap;
