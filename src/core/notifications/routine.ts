import { call, put, takeEvery, takeLatest } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { ApiError, get, post } from '@/core/http';
import type { ActionOf } from '@/core/store';
import {
  fetchNotifications,
  fetchNotificationsError,
  fetchNotificationsSuccess,
  markAsRead,
  updateCounts,
} from './actions';
import type { NotificationList } from './records';

export function* watchNavbar() {
  yield* takeLatest(fetchNotifications, load);
  yield* takeEvery(markAsRead, tellServer);
}

function* load({ payload: query = {} }: ActionOf<typeof fetchNotifications>) {
  try {
    const list = yield* call(get<NotificationList>, '/api/v1/notifications/', query);
    yield* put(fetchNotificationsSuccess(list));
    yield* put(updateCounts({ pendingNotificationCount: list.meta?.pending_count ?? 0 }));
  } catch (error) {
    yield* put(fetchNotificationsError());
    if (!(error instanceof ApiError)) throw error;
  }
}

function* tellServer({ payload: id }: ActionOf<typeof markAsRead>) {
  try {
    yield* call(post, `/api/v1/notifications/${id}/mark_as_read`);
  } catch (error) {
    reportError(error); // it only looks unread again at the next load
  }
}
