/*
 * Three actions for one request: the first starts it, with a country code if there is one, and the
 * others carry its prices or an error text.
 */
import { action } from '@/core/store/action';
import type { CoinListPopupData } from '@/features/p2p/offers/coin-list/records';

const type = (name: string) => `vantorix/converter-sublanding/${name}`;

export const loadCoinPriceData = action<{ country_code?: string }>(type('LOAD_COIN_PRICE_DATA'));
export const loadCoinPriceDataSuccess = action<{ coinPriceData: CoinListPopupData }>(
  type('LOAD_COIN_PRICE_DATA_SUCCESS'),
);
export const loadCoinPriceDataError = action<{ error: string }>(type('LOAD_COIN_PRICE_DATA_ERROR'));
