import { askEarly } from '@/core/http';
import { openingCurrency } from './currencies';

export const COIN_LIST_PATH = '/api/v1/coin_list';
export const PRICES_PATH = '/api/v1/bid_ask_prices';

/** Asks for what the list opens with while its code is still on the way. Resolves when it is there, or failed. */
export async function askForFirstPrices() {
  const currency = await openingCurrency();
  await Promise.all([
    askEarly(COIN_LIST_PATH, { fiat_currency: currency }),
    askEarly(PRICES_PATH, { currency_unit: currency.toUpperCase() }),
  ]);
}
