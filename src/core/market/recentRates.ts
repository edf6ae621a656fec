import { call, put, takeLatest } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { get } from '@/core/http';
import { assignRecentExchangeRates, fetchRecentExchangeRates } from './actions';
import { handleExchangeRateUpdate } from './marketMessages';
import type { ExchangeRates } from './records';

/** Keeps the rates as they were when a screen asked for them, so that its sums do not change while one reads. */
export function* watchRatesManager() {
  yield* takeLatest(fetchRecentExchangeRates, load);
}

function* load() {
  try {
    const answer = yield* call(get<{ exchange_rates: ExchangeRates }>, '/api/v1/rates/exchange');
    handleExchangeRateUpdate(answer);
    yield* put(assignRecentExchangeRates({ recentExchangeRates: answer.exchange_rates }));
  } catch (error) {
    reportError(error);
  }
}
