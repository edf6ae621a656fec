/*
 * Sends each changed setting to the server and stores the user that comes back. Because that
 * record covers all settings, the stored ones are read before and after the request, to keep what
 * other answers changed in between.
 */
import { put, select, takeEvery } from 'typed-redux-saga';
import { failureOf, postOnce } from '@/core/http';
import { selectCurrentUser } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import type { CurrentUserRecord } from '@/core/session/records';
import { type ActionOf, untilLogout } from '@/core/store';
import { changeNotificationConfig, changeNotificationConfigError, changeNotificationConfigSuccess } from './actions';

export const watchAccountSettingsNotification = untilLogout(function* () {
  // Changes of different settings run side by side. With takeLatest a second change would cancel
  // the first, whose loading mark would then stay.
  yield* takeEvery(changeNotificationConfig, change);
});

function* currentSettings() {
  return (yield* select(selectCurrentUser))?.notification_settings ?? {};
}

function* change({ payload }: ActionOf<typeof changeNotificationConfig>) {
  try {
    const before = yield* currentSettings();
    const user = yield* postOnce<CurrentUserRecord>('/api/v1/users/config_notifications', payload);
    // Answers can overtake each other: what a later one has said about another setting still holds.
    const saidMeanwhile = Object.entries(yield* currentSettings()).filter(
      ([name, state]) => name !== payload.name && state !== before[name],
    );
    // If trades' answer says messages: true, but messages went from true to false meanwhile, the
    // false is laid over it.
    const notification_settings = { ...user.notification_settings, ...Object.fromEntries(saidMeanwhile) };
    // The user comes before the success action, so that a switch stops loading with its new value
    // already stored.
    yield* put(setCurrentUser({ ...user, notification_settings }));
    yield* put(changeNotificationConfigSuccess(payload));
  } catch (error) {
    yield* put(changeNotificationConfigError({ msg: failureOf(error).message, payload }));
  }
}
