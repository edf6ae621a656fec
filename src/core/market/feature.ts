import { takeEvery } from 'typed-redux-saga';
import { type Feature, reinitializeReducers } from '@/core/store';
import { watchAmmPoolStates } from './ammPools';
import { watchLiveRates } from './liveRates';
import { watchOrderBookPriceLevelStateChanges } from './orderBooks';
import { watchAccumulatedPriceLadders } from './priceLadders';
import { watchRatesManager } from './recentRates';
import { accumulatedPriceLaddersSlice, ammPoolStatesSlice, offerPriceSlice, ratesManagerSlice } from './slices';
import { setSwapHistoryOrdersToEventPool, setSwapOrdersToEventPool } from './swapOrders';

/** The next user of the device must not find the orders of the last one. */
function* watchSwapOwner() {
  yield* takeEvery(reinitializeReducers, () => {
    setSwapOrdersToEventPool();
    setSwapHistoryOrdersToEventPool();
  });
}

export const marketFeature: Feature = {
  slices: [offerPriceSlice, accumulatedPriceLaddersSlice, ammPoolStatesSlice, ratesManagerSlice],
  routines: {
    watchLiveRates,
    watchAccumulatedPriceLadders,
    watchRatesManager,
    watchOrderBookPriceLevelStateChanges,
    watchAmmPoolStates,
    watchSwapOwner,
  },
};
