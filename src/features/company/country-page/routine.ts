/*
 * Fetches a country's page for each load action and reports the answer or an error text under the
 * same country code. takeEvery cancels nothing, so requests for several countries can run side by
 * side.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { loadSubPageByCountryCode, loadSubPageByCountryCodeError, loadSubPageByCountryCodeSuccess } from './actions';
import type { CountryPageAnswer } from './records';

export function* watchSublandingPage() {
  yield* takeEvery(loadSubPageByCountryCode, handleLoadSubPageByCountryCode);
}

function* handleLoadSubPageByCountryCode({ payload: { countryCode } }: ActionOf<typeof loadSubPageByCountryCode>) {
  try {
    const answer = yield* call(get<CountryPageAnswer>, '/api/v1/sublanding_pages', { country_code: countryCode });
    // The code stands after the spread, so the one asked for wins over a field of that name in the
    // answer.
    yield* put(loadSubPageByCountryCodeSuccess({ ...answer, countryCode }));
  } catch (error) {
    yield* put(loadSubPageByCountryCodeError({ countryCode, error: failureOf(error).message }));
  }
}
