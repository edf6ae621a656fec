/*
 * Answers each loadPress with one request for the articles, then passes them on or reports the
 * failure, so the loading flag is lowered either way.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import { loadPress, loadPressError, loadPressSuccess } from './actions';
import type { PressRecord } from './records';

export function* watchPressPage() {
  yield* takeEvery(loadPress, handleLoadPress);
}

export function* handleLoadPress() {
  try {
    yield* put(loadPressSuccess({ presses: yield* call(get<PressRecord[]>, '/api/v1/presses/details') }));
  } catch (error) {
    yield* put(loadPressError({ error: failureOf(error) }));
  }
}
