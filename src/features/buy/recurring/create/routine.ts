/*
 * Posts a new plan to the server and tells the outcome twice: to the store, for the page, and in a
 * toast, for the user.
 */
import { call, put, takeLeading } from 'typed-redux-saga';
import { failureOf, postOnce } from '@/core/http';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { SCHEDULES_PATH } from '../path';
import type { RecurringBuySchedule } from '../records';
import {
  createRecurringBuySchedule,
  createRecurringBuyScheduleError,
  createRecurringBuyScheduleSuccess,
} from './actions';

/** Pressed twice, or answered on a bad line: one schedule, or the user would pay for two for years. */
export const watchRecurringBuyScheduleCreate = untilLogout(function* () {
  // Presses that come while a post is under way are dropped, not queued; one that comes after it
  // has ended starts a new post.
  yield* takeLeading(createRecurringBuySchedule, handleCreateRecurringBuySchedule);
});

function* handleCreateRecurringBuySchedule({ payload }: ActionOf<typeof createRecurringBuySchedule>) {
  try {
    yield* put(createRecurringBuyScheduleSuccess(yield* postOnce<RecurringBuySchedule>(SCHEDULES_PATH, payload)));
    yield* call(noticeSuccess, translate('create_recurring_buy_schedule_success'));
  } catch (error) {
    // Without this the slice would keep creating at true after a failure.
    yield* put(createRecurringBuyScheduleError());
    yield* call(noticeError, failureOf(error).message);
  }
}
