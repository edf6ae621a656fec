import { put } from 'typed-redux-saga';
import { askEarly } from '@/core/http';
import { fetchBidAskPriceData, fetchCoinListData, selectFiat } from './actions';
import { openingCurrency } from './currencies';

export const COIN_LIST_PATH = '/api/v1/coin_list';
export const PRICES_PATH = '/api/v1/bid_ask_prices';

let first: string | undefined;

/** Asks for what the list opens with while its code is still on the way. Resolves when it is there, or failed. */
export async function askForFirstPrices() {
  const currency = await openingCurrency();
  first = currency;
  await Promise.all([
    askEarly(COIN_LIST_PATH, { fiat_currency: currency }),
    askEarly(PRICES_PATH, { currency_unit: currency.toUpperCase() }),
  ]);
}

/** Puts them into the list before the page is drawn, so that it begins with them. */
export function* showFirstPrices() {
  if (!first) return;
  yield* put(selectFiat(first));
  yield* put(fetchCoinListData({ fiat_currency: first }));
  yield* put(fetchBidAskPriceData({ currency_unit: first.toUpperCase() }));
}
