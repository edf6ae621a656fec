/** The live market: rates, price ladders, order books and pools as the exchange last told them. */

export { orderBookSlice } from './bookFees';
export {
  EventPool,
  selectAccumulatedPriceLaddersFromEventPool,
  selectAdsRatesFromEventPool,
  selectAmmPoolIdsFromEventPool,
  selectAmmPoolsFromEventPool,
  selectExchangeRateFromEventPool,
  selectExchangeRatesFromEventPool,
  selectOrderBookPriceLevelStateChangeFromEventPool,
  selectSwapHistorySwapItemFromEventPool,
  selectSwapRoutesFromEventPool,
} from './EventPool';
export { createExternalStore, type ExternalStore, useExternalStore } from './externalStore';
export {
  handleAccumulatedPriceLaddersUpdate,
  handleAdsRatesUpdate,
  handleAmmPoolsUpdate,
  handleExchangeRateUpdate,
  handleOrderBookPriceLevelStatesUpdate,
  handleSwapRoutesUpdate,
} from './marketMessages';
export {
  getCoinAmmExchangeRates,
  getExchangeReference,
  selectAccumulatedPriceLadderByPair,
  selectAccumulatedPriceLadders,
  selectAdsRate,
  selectAdsRates,
  selectAmmExchangeRates,
  selectCoinAmmExchangeRates,
  selectExchangeRate,
  selectExchangeRates,
  selectIsEmptyExchangeRates,
  selectOrderBooksMap,
  selectRecentExchangeRates,
  useAmmExchangeRates,
  useBidAskAdsRate,
  useExchangeRate,
  useExchangeRateByExchange,
  useRecentExchangeRates,
} from './rates';
export type * from './records';
export { TAB_STATUSES } from './records';
export { offerPriceSlice, selectShowUsdPrice } from './slices';
export {
  groupOrderRefsByMonth,
  handleSwapHistoryOrdersUpdate,
  handleSwapOrderUpdate,
  setSwapHistoryOrdersToEventPool,
  setSwapOrdersToEventPool,
} from './swapOrders';
