import { call, put } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { get } from '@/core/http';
import { takeWhenOld } from '@/core/load/takeWhenOld';
import { assignRecentExchangeRates, fetchRecentExchangeRates } from './actions';
import { handleExchangeRateUpdate } from './marketMessages';
import type { ExchangeRates } from './records';

/** Keeps the rates as they were when a screen asked for them, so that its sums do not change while one reads. */
export function* watchRatesManager() {
  yield* takeWhenOld(fetchRecentExchangeRates, load);
}

function* load() {
  try {
    const answer = yield* call(get<{ exchange_rates: ExchangeRates }>, '/api/v1/rates/exchange');
    handleExchangeRateUpdate(answer);
    yield* put(assignRecentExchangeRates({ recentExchangeRates: answer.exchange_rates }));
    return true;
  } catch (error) {
    reportError(error);
    return false;
  }
}
