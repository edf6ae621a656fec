/** The best offers for an amount, at once, and the ways to trade that need no offer. */
import type { Feature } from '@/core/store';
import { watchP2pQuickTrade } from './instantTrade';
import { p2pFeatureSlice } from './p2pFeature';
import { watchQuickTrade } from './routine';
import { quickTradeSlice } from './slice';

export { selectIsBuySellUSDV2Enabled, selectIsGiftCardV2Enabled, selectIsP2PLandingV2Enabled } from './p2pFeature';
export { QuickTradeContextProvider, useKycRequired } from './QuickTradeContext';
export { fetchBestOffers, objToArray } from './routine';
export { p2pSelectionStorage } from './selectionStorage';
export { type QuickTradeState, selectQuickTrade } from './slice';
export { useInstantTrade, usePaymentSettings, useSettingWithCountryDefault } from './usePaymentSettings';
/**
 * Passed on by name as well as through the feature below, so a caller can also start them
 * directly.
 */
export { watchP2pQuickTrade, watchQuickTrade };

/**
 * Joins the state and the sagas of both halves, the offers for an amount and the trades without an
 * offer. The sagas read and change these slices, so they belong in the store together.
 */
export const quickTradeFeature: Feature = {
  slices: [quickTradeSlice, p2pFeatureSlice],
  routines: { watchQuickTrade, watchP2pQuickTrade },
};
