/*
 * Holds the flags of the special markets and the selectors that read them.
 */
import { defineSlice, type RootState } from '@/core/store';
import { setP2PFeature } from './actions';

const none = {
  isP2PLandingFeature: false,
  isBuySellUSDFeature: false,
  isGiftCardFeature: false,
  isTradeDetailScreen: false,
};

/** Which special market is open: one at a time. */
export const p2pFeatureSlice = defineSlice({
  key: 'p2pFeature',
  initial: none,
  on: on => {
    // Starting from none, not from the former state, closes what the action leaves out: after a
    // gift card market, { isP2PLandingFeature: true } alone sets isGiftCardFeature back to false.
    on(setP2PFeature, (_, features) => ({ ...none, ...features }));
  },
});

export const selectIsP2PLandingV2Enabled = (state: RootState) => p2pFeatureSlice.select(state).isP2PLandingFeature;
export const selectIsBuySellUSDV2Enabled = (state: RootState) => p2pFeatureSlice.select(state).isBuySellUSDFeature;
export const selectIsGiftCardV2Enabled = (state: RootState) => p2pFeatureSlice.select(state).isGiftCardFeature;
