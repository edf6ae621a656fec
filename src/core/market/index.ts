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
  getCoinAmmExchangeRates,
  selectAmmExchangeRates,
  selectCoinAmmExchangeRates,
  selectRecentExchangeRates,
  useAmmExchangeRates,
  useRecentExchangeRates,
} from './keptRates';
export {
  handleAccumulatedPriceLaddersUpdate,
  handleAdsRatesUpdate,
  handleAmmPoolsUpdate,
  handleExchangeRateUpdate,
  handleOrderBookPriceLevelStatesUpdate,
  handleSwapRoutesUpdate,
} from './marketMessages';
export { offerPriceSlice, selectShowUsdPrice } from './offerPriceSlice';
export {
  getExchangeReference,
  selectAccumulatedPriceLadderByPair,
  selectAccumulatedPriceLadders,
  selectAdsRate,
  selectAdsRates,
  selectExchangeRate,
  selectExchangeRates,
  selectIsEmptyExchangeRates,
  selectOrderBooksMap,
  useBidAskAdsRate,
  useExchangeRate,
  useExchangeRateByExchange,
} from './rates';
export type * from './records';
export { TAB_STATUSES } from './records';
export {
  groupOrderRefsByMonth,
  handleSwapHistoryOrdersUpdate,
  handleSwapOrderUpdate,
  setSwapHistoryOrdersToEventPool,
  setSwapOrdersToEventPool,
} from './swapOrders';
