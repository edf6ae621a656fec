/*
 * Fetches today's achievements and hands them to the callback of the action, not to the store; a
 * failure arrives there as false with what failureOf makes of it.
 */
import { call, takeEvery } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import type { TodayAchievements } from '../records';
import { loadTodayAchievements } from './actions';

export function* watchFiatAgencyTodayAchievements() {
  // Handlers run side by side; useAnswer on the asking side picks the answer that counts.
  yield* takeEvery(loadTodayAchievements, handleLoadTodayAchievements);
}

function* handleLoadTodayAchievements({ payload: { callback } }: ActionOf<typeof loadTodayAchievements>) {
  try {
    const achievements = yield* call(get<TodayAchievements>, '/api/v1/my_offers/today_achievements');
    callback?.(true, achievements);
  } catch (error) {
    callback?.(false, failureOf(error));
  }
}
