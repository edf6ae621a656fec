/*
 * Loads pages of schedules and feeds live changes into the store. A load request is completed with
 * defaults from the slice, fetched, and stored together with its scope. A subscription listens on
 * the user's own channel until it is ended, and passes each update to both the list and the
 * details.
 */
import { call, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get } from '@/core/http';
import { selectUserId } from '@/core/session';
import { hearUntil, type SocketMessage } from '@/core/socket';
import { type ActionOf, untilLogout } from '@/core/store';
import { onUpdateScheduleDetail } from '../details/actions';
import { SCHEDULES_PATH } from '../path';
import { type RecurringBuySchedule, SCHEDULE_SCOPES, type SchedulePage } from '../records';
import {
  loadSchedules,
  loadSchedulesError,
  loadSchedulesSuccess,
  onUpdateSchedule,
  subscribeScheduleChanges,
  unsubscribeScheduleChanges,
} from './actions';
import { selectRecurringBuySchedulesState } from './slice';

export const watchRecurringBuySchedulesList = untilLogout(function* () {
  // Only the latest load counts: switching tabs quickly cancels the earlier request, so its answer
  // cannot land under the wrong tab.
  yield* takeLatest(loadSchedules, endsRefresh(handleLoadSchedules));
  yield* takeEvery(subscribeScheduleChanges, handleSubscribeScheduleChanges);
});

function* handleLoadSchedules({ payload = {} }: ActionOf<typeof loadSchedules>) {
  // The slice keeps `lastFetchedScope` while loading, so it is still there to read after
  // `loadSchedules` has been reduced.
  const { lastFetchedScope } = yield* select(selectRecurringBuySchedulesState);
  // With the paused list loaded and an empty payload this gives page 1 of paused; before any load
  // it gives page 1 of ongoing.
  const { page = 1, perPage, scope = lastFetchedScope ?? SCHEDULE_SCOPES.ongoing } = payload;
  try {
    const answer = yield* call(get<SchedulePage>, SCHEDULES_PATH, { page, perPage, scope });
    yield* put(loadSchedulesSuccess({ ...answer, lastFetchedScope: scope }));
  } catch (error) {
    yield* put(loadSchedulesError(failureOf(error)));
  }
}

function* handleSubscribeScheduleChanges() {
  // The channel belongs to one user: id 3 listens on "3:recurring_buy_schedules_channel".
  const channel = `${yield* select(selectUserId)}:recurring_buy_schedules_channel`;
  yield* hearUntil(unsubscribeScheduleChanges, { channel, event: 'update', callback: handleUpdateSchedule });
}

/**
 * `channel` and `event` belong to the message, not to the schedule, and are taken off before the
 * rest is stored.
 */
function* handleUpdateSchedule({ channel: _, event: __, ...schedule }: SocketMessage<RecurringBuySchedule>) {
  yield* put(onUpdateSchedule(schedule as RecurringBuySchedule));
  yield* put(onUpdateScheduleDetail(schedule));
}
