import { EventPool } from '@/core/market';
import { selectTestingFeatures } from '@/core/session';
import { getState } from '@/core/store';

/** What quotes are worked out from, beside what is asked for. */
export const marketNow = () => ({
  poolStates: EventPool.ammPools.getState().states,
  swapRoutes: EventPool.swapRoutes.getState().routes,
  orderBooksMap: EventPool.orderBooks.getState().states,
  testingFeatures: selectTestingFeatures(getState()),
});
