/*
 * Loads the notifications and tells the server which ones were viewed or read. A load replaces the
 * list and the count here, while marks go through `putInAllTabs` once the server has accepted
 * them. If marking fails, the error is reported and the other tabs hear nothing. The upper bound
 * of a mark is fixed before its request, so that what arrives later keeps its status.
 */
import { call, delay, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, post, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { isTestEnv } from '@/platform/target';
import {
  fetchNotifications,
  fetchNotificationsError,
  fetchNotificationsSuccess,
  markAllAsRead,
  markAllAsViewed,
  markAllNotificationsStatus,
  markAsRead,
  updateCounts,
} from './actions';
import { putInAllTabs } from './otherTabs';
import type { NotificationList } from './records';
import { saveJstorage } from './saveJstorage';
import { selectLastNotificationId, selectNotificationsMeta, selectPendingNotificationCount } from './slice';
import { playNotificationSound } from './sound';

export function* watchNavbar() {
  // A newer load cancels the one still under way, so an older answer cannot overwrite a later one.
  yield* takeLatest(fetchNotifications, endsRefresh(handleFetchNotifications));
  yield* takeEvery(markAllAsViewed, handleMarkAllAsViewed);
  yield* takeEvery(markAllAsRead, handleMarkAllAsRead);
}

export function* watchNotification() {
  yield* takeEvery(markAsRead, handleMarkAsRead);
}

function* handleFetchNotifications({ payload = {} }: ActionOf<typeof fetchNotifications>) {
  const { refreshingScreen, ...query } = payload;
  try {
    // Who names no page wants the one on screen anew.
    const page = (yield* select(selectNotificationsMeta))?.current_page;
    // A page named by the caller comes later in the object and wins over the current one.
    const list = yield* call(get<NotificationList>, '/api/v1/notifications/', { page, ...query });
    const pendingNotificationCount = list.meta?.pending_count ?? 0;
    // Has to be read before `updateCounts` replaces it, or the comparison below would never find a
    // rise. From 1 to 3 there is a sound, from 3 to 1 there is none.
    const before = yield* select(selectPendingNotificationCount);
    yield* put(fetchNotificationsSuccess(list));
    yield* put(updateCounts({ pendingNotificationCount }));
    yield* call(saveJstorage, pendingNotificationCount);
    if (pendingNotificationCount > before) yield* playNotificationSound();
  } catch (error) {
    failureOf(error); // a bug is reported
    yield* put(fetchNotificationsError());
  }
}

/** Somebody looks at the list: all that was in it is no longer new. */
function* handleMarkAllAsViewed() {
  try {
    const upTo = yield* select(selectLastNotificationId);
    yield* call(post, '/api/v1/notifications/mark_all_as_viewed', { last_id: upTo });
    // Taken after the answer and before the pause: what raises the count from here on is new. With
    // 1 now and 2 after the pause, 1 stays.
    const seen = yield* select(selectPendingNotificationCount);
    yield* delay(isTestEnv ? 0 : 2000); // long enough to see which ones are new
    const arrived = (yield* select(selectPendingNotificationCount)) - seen;
    // The count can also fall during the pause, through a new load or another tab; it must not go
    // below 0.
    yield* putInAllTabs(updateCounts({ pendingNotificationCount: Math.max(arrived, 0) }));
    yield* putInAllTabs(markAllNotificationsStatus({ status: 'viewed', upTo }));
  } catch (error) {
    reportError(error);
  }
}

function* handleMarkAllAsRead() {
  try {
    const upTo = yield* select(selectLastNotificationId);
    yield* call(post, '/api/v1/notifications/mark_all_as_read', { last_id: upTo });
    yield* putInAllTabs(markAllNotificationsStatus({ status: 'read', upTo }));
  } catch (error) {
    reportError(error);
  }
}

function* handleMarkAsRead({ payload: id }: ActionOf<typeof markAsRead>) {
  try {
    yield* call(post, `/api/v1/notifications/${segment(id)}/mark_as_read`);
    // The slice has marked it here already when the action came in; this carries the change to the
    // other tabs.
    yield* putInAllTabs(markAllNotificationsStatus({ status: 'read', only: id }));
  } catch (error) {
    reportError(error); // it only looks unread again at the next load
  }
}
