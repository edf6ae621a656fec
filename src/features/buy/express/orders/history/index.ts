/** All orders that were placed in one step, by month. */
import type { PageModule } from '@/navigation';
import { getVantorixExpressHistoricalOrders } from '../actions';
import { orderNewsFeature } from '../news';
import { watchVantorixExpressHistory } from './routine';
import { vantorixExpressHistory } from './slice';

export { VantorixExpressHistory as default } from './VantorixExpressHistory';
/**
 * The news feature stands beside the slice because its routine puts the updates that this slice
 * swaps into its rows.
 */
export const features: PageModule['features'] = [
  orderNewsFeature,
  { slices: [vantorixExpressHistory], routines: { watchVantorixExpressHistory } },
];
export const words: PageModule['words'] = [
  'buy',
  'navigationMenu',
  'navigationPhone',
  'coreStatuses',
  'p2pTradeRoom',
  'wallet',
];
/**
 * No page is named here, so the routine falls back to page 1: a refresh made on page 3 asks for
 * the first page again.
 */
export const refresh: PageModule['refresh'] = (_, refreshingScreen) =>
  getVantorixExpressHistoricalOrders({ refreshingScreen });
