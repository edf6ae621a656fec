/*
 * Carries out a confirmed status change: it posts to the server, tells the user, then hands the
 * returned schedule to the list and details before the slice is emptied. A failure ends `updating`
 * and shows the message.
 */
import { createElement } from 'react';
import { call, put, takeLeading } from 'typed-redux-saga';
import { failureOf, putOnce } from '@/core/http';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { onUpdateScheduleDetail } from '../details/actions';
import { onUpdateSchedule } from '../list/actions';
import { SCHEDULES_PATH } from '../path';
import type { RecurringBuySchedule, ScheduleChange } from '../records';
import { onUpdateStatusCompleted, updateStatus, updateStatusFailed } from './actions';
import { StatusUpdated } from './StatusUpdated';

const CHANGES: ScheduleChange[] = ['pause', 'resume', 'cancel'];

export const watchRecurringBuyScheduleStatusUpdating = untilLogout(function* () {
  // While one change is running, further `updateStatus` actions are dropped, not queued.
  yield* takeLeading(updateStatus, handleUpdateStatus);
});

function* handleUpdateStatus({ payload: { id, action } }: ActionOf<typeof updateStatus>) {
  // The action becomes the last part of the request path.
  if (!CHANGES.includes(action)) return;
  try {
    const changed = yield* putOnce<RecurringBuySchedule>(`${SCHEDULES_PATH}/${id}/${action}`, {});
    yield* call(noticeSuccess, createElement(StatusUpdated, { id, action }));
    // Must precede completion: `updating` is still true, so the slice keeps its question despite
    // the new scope.
    yield* put(onUpdateSchedule(changed));
    yield* put(onUpdateScheduleDetail(changed));
    yield* put(onUpdateStatusCompleted());
  } catch (error) {
    yield* put(updateStatusFailed());
    yield* call(noticeError, failureOf(error).message);
  }
}
