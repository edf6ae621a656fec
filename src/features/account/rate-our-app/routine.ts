/*
 * Tells the server that the user went on to rate the app. A failure is only reported, with no
 * message shown.
 */
import { call, takeLatest } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { putRequest } from '@/core/http';
import { rateApp } from './actions';

export function* watchRateOurApp() {
  yield* takeLatest(rateApp, handleRateApp);
}

function* handleRateApp() {
  try {
    yield* call(putRequest, '/api/v1/users/rate_app');
  } catch (error) {
    reportError(error); // they are asked once more some day
  }
}
