/*
 * Sends each followed picture to the server. Nothing goes back into the state, so a failure is
 * merely reported.
 */
import { call, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { post } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { countClick } from './actions';

export function* watchClickStatistics() {
  // Two quick clicks are two to count, so neither may cancel the other.
  yield* takeEvery(countClick, sendClick);
}

function* sendClick({ payload: { place, language } }: ActionOf<typeof countClick>) {
  try {
    yield* call(post, '/api/v1/click_statistics', { place, language });
  } catch (error) {
    reportError(error); // the link has opened all the same
  }
}
