/*
 * Keeps the latest coin prices together with the loading flag and error text of their request, as
 * the three load actions report them.
 */
import { defineSlice } from '@/core/store';
import type { CoinListPopupData } from '@/features/p2p/offers/coin-list/records';
import { loadCoinPriceData, loadCoinPriceDataError, loadCoinPriceDataSuccess } from './actions';

interface ConverterState {
  loading?: boolean;
  error?: string;
  coinPriceData?: CoinListPopupData;
}

/** What coins cost lately. */
export const converterSublandingSlice = defineSlice<ConverterState>({
  key: 'converterSublanding',
  initial: {},
  on: on => {
    // Passes the present prices on, so they stay on hand while new ones load.
    on(loadCoinPriceData, ({ coinPriceData }) => ({ loading: true, coinPriceData }));
    on(loadCoinPriceDataSuccess, (_, { coinPriceData }) => ({ loading: false, coinPriceData }));
    on(loadCoinPriceDataError, (_, { error }) => ({ loading: false, error }));
  },
});
