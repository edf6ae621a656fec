/** The trade that somebody is about to open: kept from the offer's form to the steps that open it. */
import type { Feature } from '@/core/store';
import { watchTradePreparator } from './routine';
import { tradePreparatorSlice } from './slice';

export { selectPreparedTrade, selectPreparedTradeOffer, selectPreparedTradeOrigin } from './slice';
export { tradePreparatorSlice, watchTradePreparator };

/** In the store from the start: what it holds has to outlive the way through the login. */
export const tradePreparatorFeature: Feature = {
  slices: [tradePreparatorSlice],
  routines: { watchTradePreparator },
};
