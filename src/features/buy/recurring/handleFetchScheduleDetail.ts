/*
 * Fetches one schedule by its id and turns the outcome into a success or an error action. A
 * missing id ends the saga before the request, with neither action put.
 */
import { call, put } from 'typed-redux-saga';
import { failureOf, get, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { type fetchScheduleDetail, fetchScheduleDetailError, fetchScheduleDetailSuccess } from './details/actions';
import { SCHEDULES_PATH } from './path';
import type { RecurringBuySchedule } from './records';

export function* handleFetchScheduleDetail({ payload: { id } }: ActionOf<typeof fetchScheduleDetail>) {
  if (!id) return; // its page leads to the list
  try {
    const schedule = yield* call(get<RecurringBuySchedule>, `${SCHEDULES_PATH}/${segment(id)}`);
    yield* put(fetchScheduleDetailSuccess({ schedule }));
  } catch (error) {
    // Caught here, so a failed request ends as an action instead of throwing into the calling
    // saga.
    yield* put(fetchScheduleDetailError({ error: failureOf(error).message }));
  }
}
