/*
 * Serves the edit page: fetches the schedule to change, sends the changed plan and reports how
 * that went to the store and in a toast. Both actions are watched side by side, so neither waits
 * for the other.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, putOnce } from '@/core/http';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { handleFetchScheduleDetail } from '../handleFetchScheduleDetail';
import { SCHEDULES_PATH } from '../path';
import type { RecurringBuySchedule } from '../records';
import {
  editRecurringBuySchedule,
  editRecurringBuyScheduleError,
  editRecurringBuyScheduleSuccess,
  fetchScheduleItemToEdit,
} from './actions';

export const watchrecurringBuyScheduleEdit = untilLogout(function* () {
  yield* takeLatest(fetchScheduleItemToEdit, endsRefresh(handleFetchScheduleDetail));
  // A fetch may be replaced by a newer one, but a save may not: presses during it are dropped.
  yield* takeLeading(editRecurringBuySchedule, handleEditRecurringBuySchedule);
});

function* handleEditRecurringBuySchedule({ payload }: ActionOf<typeof editRecurringBuySchedule>) {
  try {
    // The id is used in the path, ending in /7/edit for schedule 7, and stays in the payload as
    // well.
    const saved = yield* putOnce<RecurringBuySchedule>(`${SCHEDULES_PATH}/${payload.id}/edit`, payload);
    yield* put(editRecurringBuyScheduleSuccess(saved));
    yield* call(noticeSuccess, translate('edit_recurring_buy_schedule_success'));
  } catch (error) {
    yield* put(editRecurringBuyScheduleError());
    yield* call(noticeError, failureOf(error).message);
  }
}
