/*
 * Turns the list's actions into requests and navigation. Coins and prices load in separate sagas,
 * and each ends by putting a success or an error action that the slice writes into its state. A
 * switch of currency changes the state first and is then stored, while a pressed row leads to the
 * swap in the currency selected at that moment.
 */
import { call, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import type { ActionOf } from '@/core/store';
import {
  coinListItemClick,
  fetchBidAskPriceData,
  fetchBidAskPriceDataError,
  fetchBidAskPriceDataSuccess,
  fetchCoinListData,
  fetchCoinListDataError,
  fetchCoinListDataSuccess,
  selectFiat,
  toggleDisplayUSDT,
} from './actions';
import { getAvailableFiats, nextFiat, setSelectedCurrency } from './currencies';
import type { CoinRecord, PriceRecords } from './records';
import { COIN_LIST_PATH, PRICES_PATH } from './requests';
import { selectSelectedFiat } from './slice';
import { swapTo } from './swapTo';

export function* watchCoinList() {
  // A newer request cancels the saga that still waits for the older one, so a late answer for a
  // currency that was left cannot replace the newer list.
  yield* takeLatest(fetchCoinListData, endsRefresh(loadCoins));
  yield* takeLatest(fetchBidAskPriceData, loadPrices);
  yield* takeEvery(toggleDisplayUSDT, showOtherCurrency);
  yield* takeEvery(coinListItemClick, openCoin);
}

function* loadCoins({ payload }: ActionOf<typeof fetchCoinListData>) {
  // Callers that name a currency ask for the prices themselves; only an action without one adds
  // that request here.
  const fiat_currency = payload?.fiat_currency ?? (yield* select(selectSelectedFiat));
  // Whoever pulls the list down wants to see new prices.
  if (!payload?.fiat_currency) yield* put(fetchBidAskPriceData({ currency_unit: fiat_currency.toUpperCase() }));
  try {
    const { coin_list } = yield* call(get<{ coin_list: CoinRecord[] }>, COIN_LIST_PATH, { fiat_currency });
    yield* put(fetchCoinListDataSuccess(coin_list));
  } catch (error) {
    yield* put(fetchCoinListDataError({ message: failureOf(error).message }));
  }
}

function* loadPrices({ payload: { currency_unit } }: ActionOf<typeof fetchBidAskPriceData>) {
  try {
    const answer = yield* call(get<{ bid_ask_prices: PriceRecords }>, PRICES_PATH, { currency_unit });
    // The currency goes along with the answer because the slice files the prices under it, as in
    // "USDT".
    yield* put(fetchBidAskPriceDataSuccess({ currency_unit, ...answer }));
  } catch (error) {
    yield* put(fetchBidAskPriceDataError({ message: failureOf(error).message }));
  }
}

function* showOtherCurrency() {
  const currency = nextFiat(getAvailableFiats(), yield* select(selectSelectedFiat));
  yield* put(selectFiat(currency));
  // Whoever pulls the page down begins it anew, and reads on in the same money.
  yield* call(setSelectedCurrency, currency);
}

function* openCoin({ payload: coin }: ActionOf<typeof coinListItemClick>) {
  yield* put(stateGo(swapTo(coin, yield* select(selectSelectedFiat))));
}
