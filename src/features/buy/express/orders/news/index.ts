/** Orders change on screen as they change at the exchange. */
import { put } from 'typed-redux-saga';
import { followForEachPage } from '@/core/market/followForEachPage';
import { type Feature, untilLogout } from '@/core/store';
import { useInFront } from '@/features/swap/live-market';
import { followSwapOrders } from '@/features/swap/orders/followSwapOrders';
import type { AmmOrder } from '../../records';
import { followExpressOrders, leaveExpressOrders, updateExpressOrder } from '../actions';

const watchExpressOrderNews = untilLogout(function* () {
  // The two actions must be the same pair that useOrderNews hands on below, or the routine waits
  // for pages that never announce themselves.
  yield* followForEachPage(followExpressOrders, leaveExpressOrders, () =>
    followSwapOrders(function* (order) {
      // The pushed order replaces the listed one whole, so it must carry the id that AmmOrder
      // adds: the recent list uses it as its key.
      yield* put(updateExpressOrder(order as AmmOrder));
    }),
  );
});
export const orderNewsFeature: Feature = { routines: { watchExpressOrderNews } };

export const useOrderNews = () => useInFront([followExpressOrders], [leaveExpressOrders]);
