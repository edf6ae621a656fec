import { call, put, select } from 'typed-redux-saga';
import { addFlashMessage } from '@/core/flash/actions';
import { selectLocation } from '@/core/location';
import { isWeb } from '@/platform/target';
import { updateCounts, updateNewNotification } from './actions';
import type { UserNotification } from './records';
import { saveJstorage } from './saveJstorage';
import { selectPendingNotificationCount } from './slice';
import { playNotificationSound } from './sound';

/** One arrived while the app is open. */
export function* handleNotification(notification: UserNotification) {
  const pendingNotificationCount = (yield* select(selectPendingNotificationCount)) + 1;
  yield* put(updateCounts({ pendingNotificationCount }));
  yield* put(updateNewNotification(notification));
  yield* call(saveJstorage, pendingNotificationCount);
  yield* playNotificationSound();
  // It leads to the page that is open already: there is nothing to go to, so the page itself says it.
  if (isWeb && notification.path === (yield* select(selectLocation)).pathname)
    yield* put(addFlashMessage({ type: 'info', message: notification.message }));
}
