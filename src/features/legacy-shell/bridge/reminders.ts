import { call, put } from 'typed-redux-saga';
import { forgetScheduledNotifications, removedOutdatedNotifications, scheduleNewNotification } from '../core/actions';
import { SCHEDULE_KOVRA_NOTIFICATION } from '../core/events';
import type { ScheduledNotification } from '../core/records';
import { ShellNativeServices } from '../core/services';
import type { FromPage } from './actions';
import { recordOf } from './hearPage';

/** The page wants somebody reminded. A new reminder takes the place of the last one of its type, if it is still ahead. */
export function* handleSetScheduleNotification(message: FromPage) {
  try {
    const { type = '', time = 0, title = '', body = '', data } = recordOf<ScheduledNotification>(message);
    const id = yield* call(ShellNativeServices.setScheduleNotification, { type, time, title, body, data });
    if (id) {
      yield* put(removedOutdatedNotifications());
      yield* put(scheduleNewNotification({ type, time, title, body, data, id }));
    }
    ShellNativeServices.sendLogEvent(SCHEDULE_KOVRA_NOTIFICATION, { type, time, title, body });
  } catch {
    // a reminder that cannot be planned is nobody's trouble now
  }
}

/** Whoever wanted to be reminded has signed out. */
export function* forgetReminders() {
  yield* put(forgetScheduledNotifications());
  yield* call(ShellNativeServices.cancelPlanned);
}
