/*
 * Fetches a schedule's buys whenever `loadRecords` is dispatched, and puts either the answer or
 * the failure's message for the slice to store.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, segment } from '@/core/http';
import { type ActionOf, untilLogout } from '@/core/store';
import { SCHEDULES_PATH } from '../path';
import type { RecurringBuyRecords } from '../records';
import { loadRecords, loadRecordsError, loadRecordsSuccess } from './actions';

export const watchRecurringBuyHistory = untilLogout(function* () {
  // A newer request cancels the one still running, so a late answer for one schedule cannot
  // replace the records of the next.
  yield* takeLatest(loadRecords, endsRefresh(handleLoadRecords));
});

function* handleLoadRecords({ payload: { id } }: ActionOf<typeof loadRecords>) {
  if (!id) return;
  try {
    yield* put(loadRecordsSuccess(yield* call(get<RecurringBuyRecords>, `${SCHEDULES_PATH}/${segment(id)}/records`)));
  } catch (error) {
    yield* put(loadRecordsError({ error: failureOf(error).message }));
  }
}
