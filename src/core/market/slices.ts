import { SERVER_ENV } from '@/core/env/globals';
import { defineSlice, type RootState } from '@/core/store';
import {
  assignRecentExchangeRates,
  initAdsRates,
  setAccumulatedPairPriceLadder,
  setAdsRates,
  setConvertToUsd,
  updateAccumulatedPriceLadders,
} from './actions';
import type { AccumulatedPriceLadder, AdsRates, ExchangeRates } from './records';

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

type DatedLadder = AccumulatedPriceLadder & {
  /** Unix seconds. */
  price_arrived_in_fe_at_timestamp?: number;
};

export const accumulatedPriceLaddersSlice = defineSlice({
  key: 'accumulatedPriceLadders',
  initial: {} as Record<string, DatedLadder>,
  on: on => {
    on(setAccumulatedPairPriceLadder, (state, ladders) => ({ ...state, ...ladders }));
    on(updateAccumulatedPriceLadders, (state, { accumulatedPriceLadders = {} }) => {
      const price_arrived_in_fe_at_timestamp = Math.floor(Date.now() / 1000);
      const dated = Object.entries(accumulatedPriceLadders).map(
        ([pair, ladder]) => [pair, { ...ladder, price_arrived_in_fe_at_timestamp }] as const,
      );
      return { ...state, ...Object.fromEntries(dated) };
    });
  },
});

export const ratesManagerSlice = defineSlice({
  key: 'ratesManager',
  initial: { recentExchangeRates: {} as ExchangeRates },
  on: on => {
    on(assignRecentExchangeRates, (_, { recentExchangeRates }) => ({ recentExchangeRates }));
  },
  resetAtLogout: true,
});
