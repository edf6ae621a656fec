/*
 * Holds the data of the coin list popup, starting with an empty price list for each configured
 * coin.
 */
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { defineSlice, type RootState } from '@/core/store';
import { fetchCoinListPopupDataSuccess } from './actions';
import type { CoinListPopupData } from './records';

/** Every coin, without prices: the list is whole before anything is loaded. */
const generateDefaultCoinList = (): CoinListPopupData => ({
  close_prices_7_days: Object.fromEntries(COIN_CURRENCY_CONFIG.coin_currencies.map(coin => [coin, []])),
  one_day_volumes: {},
});

export const coinListPopupSlice = defineSlice({
  key: 'coinListPopup',
  initial: () => ({ coinListPopupData: generateDefaultCoinList() }),
  on: on => {
    // The answer replaces everything held before. Failures are not handled here, so after one the
    // last prices, or the empty lists, stay in place.
    on(fetchCoinListPopupDataSuccess, (_, { coinListPopupData }) => ({ coinListPopupData }));
  },
});

export const selectCoinListPopupData = (state: RootState) => coinListPopupSlice.select(state).coinListPopupData;
