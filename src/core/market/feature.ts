import { takeEvery } from 'typed-redux-saga';
import { type Feature, reinitializeReducers } from '@/core/store';
import { watchAmmPoolStates } from './ammPools';
import { orderBookSlice } from './bookFees';
import { watchOrderBook } from './loadBookFees';
import { watchOrderBookPriceLevelStateChanges } from './orderBooks';
import { watchAccumulatedPriceLadders } from './priceLadders';
import { watchRatesManager } from './recentRates';
import { accumulatedPriceLaddersSlice, ammPoolStatesSlice, ratesManagerSlice } from './slices';
import { setSwapHistoryOrdersToEventPool, setSwapOrdersToEventPool } from './swapOrders';

/** The next user of the device must not find the orders of the last one. */
function* watchSwapOwner() {
  yield* takeEvery(reinitializeReducers, () => {
    setSwapOrdersToEventPool();
    setSwapHistoryOrdersToEventPool();
  });
}

/** For those who swap, invest or quote: no page begins with it. */
export const marketFeature: Feature = {
  slices: [accumulatedPriceLaddersSlice, ammPoolStatesSlice, orderBookSlice, ratesManagerSlice],
  routines: {
    watchAccumulatedPriceLadders,
    watchRatesManager,
    watchOrderBook,
    watchOrderBookPriceLevelStateChanges,
    watchAmmPoolStates,
    watchSwapOwner,
  },
};
