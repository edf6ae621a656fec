/*
 * Fetches the progress for each request and reports the outcome. With takeLatest a new request
 * cancels the one under way, so an older answer cannot overwrite a newer one.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, post } from '@/core/http';
import { noticeError } from '@/core/toast';
import { getProgress } from './actions';
import type { RaceAnswer } from './records';

export function* watchGameFriendshipRace() {
  yield* takeLatest(getProgress.request, ask);
}

function* ask() {
  try {
    yield* put(getProgress.requestSuccess(yield* call(post<RaceAnswer>, '/api/v1/game_friendship_races/progress')));
  } catch (error) {
    // Ends the loading and leaves progress null, which the page takes for an error.
    yield* put(getProgress.requestFailure());
    noticeError(failureOf(error).message);
  }
}
