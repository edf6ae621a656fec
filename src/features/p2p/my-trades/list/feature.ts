/*
 * Bundles the slice of the trades list with its two watchers, both wrapped in untilLogout, for the
 * store.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchFetchingTradesList, watchTradesList } from './routine';
import { tradesListSlice } from './slice';

export const tradesListFeature: Feature = {
  slices: [tradesListSlice],
  routines: { tradesList: untilLogout(watchTradesList), fetchingTradesList: untilLogout(watchFetchingTradesList) },
};
