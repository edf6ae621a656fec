import { SERVER_ENV } from '@/core/env/globals';
import { defineSlice, type RootState } from '@/core/store';
import { initAdsRates, setAdsRates, setConvertToUsd } from './offerPriceActions';
import type { AdsRates } from './records';

/** Read beside the store, which cannot be asked while it reduces. */
const currentCountry = () => SERVER_ENV.current_country ?? '';

/** How offers show their prices, and the fetched ads rates by country. */
export const offerPriceSlice = defineSlice({
  key: 'offerPrice',
  initial: { showUsdPrice: false, adsRates: {} as AdsRates },
  on: on => {
    on(setConvertToUsd, (state, showUsdPrice) => ({ ...state, showUsdPrice }));
    on(initAdsRates, (state, rates) => ({ ...state, adsRates: { [currentCountry()]: rates } }));
    on(setAdsRates, (state, rates) => ({ ...state, adsRates: { ...state.adsRates, [currentCountry()]: rates } }));
  },
});
export const selectShowUsdPrice = (state: RootState) => offerPriceSlice.select(state).showUsdPrice;
