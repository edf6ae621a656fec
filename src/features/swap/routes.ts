/*
 * Maps page names to URL patterns and page data for swaps and pools. References are optional, so a
 * details address matches without one too; satisfies checks the shape but keeps the literal keys.
 */
import type { RoutesMap } from '@/core/location/records';

const orders = { access: 'user', noSEO: true } as const;
/**
 * Spread from orders, so a change of access there reaches these detail pages too.
 */
const order = { ...orders, backgroundColor: 'violet50' } as const;

/** Swapping coins, and the pools behind it. */
export const routes = {
  'root.swapDetails': { url: '/swap-details/:ref(\\w+\\d+)?', data: order },
  'root.swapHistory': { url: '/history', data: orders },
  'root.swapAmmDetails': { url: '/swap-amm-details/:ref(\\w+\\d+)?', data: order },
  'root.swapAmmLimitDetails': { url: '/swap-amm-limit-details/:ref(\\w+\\d+)?', data: order },
  'root.ammPositionDetails': { url: '/amm-position-details/:ref(\\w+\\d+)?', data: orders },
  'root.swapForm': {
    url: '/:currency(\\w+)_:destinationCurrency(\\w+)?',
    modes: ['swap'],
    data: { dynamicMetaImage: true },
  },
  'root.pool': { url: '/:poolGroup(pool-list|amm-position-create|amm-position-history)?', modes: ['pool'] },
} satisfies RoutesMap;
