import { call, fork, take, takeLatest } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { getServerEnvFromStore, updateServerEnvAction } from '@/core/env';
import { get } from '@/core/http';
import { messagesMissed, subscribe } from '@/core/socket';
import { lookNow } from './everyMoment';
import { handleAdsRatesUpdate, handleExchangeRateUpdate } from './marketMessages';
import type { AdsRates, ExchangeRates } from './records';

/** Keeps the rates that any screen may show: the channels tell only what changes, so the first ones are asked for. */
export function* watchLiveRates() {
  yield* takeLatest(messagesMissed, loadRates);
  yield* fork(loadRates);
  yield* subscribe({ channel: 'exchange_rates', event: 'update' });
  for (;;) yield* followAdsRates(currentCurrency());
}

function* loadRates() {
  try {
    handleExchangeRateUpdate(yield* call(get<{ exchange_rates: ExchangeRates }>, '/api/v1/rates/exchange'));
    handleAdsRatesUpdate(yield* call(get<AdsRates>, '/api/v1/rates/ads'));
    lookNow();
  } catch (error) {
    reportError(error); // the channels bring them a little later
  }
}

const currentCurrency = () => getServerEnvFromStore('current_currency', '').toLowerCase();

/** Hears the market's offers in this money, until the user changes to a country with another one. */
function* followAdsRates(currency: string) {
  const release = yield* subscribe({ channel: `${currency}_ads_rates`, event: 'update' });
  while (currency === currentCurrency()) yield* take(updateServerEnvAction);
  release();
}
