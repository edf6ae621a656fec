/** The best offers for an amount, at once, and the ways to trade that need no offer. */
export { quickTradeFeature } from './feature';
export { watchP2pQuickTrade } from './instantTrade';
export { selectIsBuySellUSDV2Enabled, selectIsGiftCardV2Enabled, selectIsP2PLandingV2Enabled } from './p2pFeature';
export { QuickTradeContextProvider, useKycRequired } from './QuickTradeContext';
export { fetchBestOffers, objToArray, watchQuickTrade } from './routine';
export { p2pSelectionStorage } from './selectionStorage';
export { type QuickTradeState, selectQuickTrade } from './slice';
export { useNearestAmountText } from './useNearestAmountText';
export { useInstantTrade, usePaymentSettings, useSettingWithCountryDefault } from './usePaymentSettings';
