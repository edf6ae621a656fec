import { call, put, select, spawn, take } from 'typed-redux-saga';
import { fetchCoinAccount } from '@/core/accounts/actions';
import { reportError, sendEventLog } from '@/core/analytics';
import { selectBackgroundAt, selectCurrentAppStatus, selectCurrentRoute } from '@/core/app-state';
import { DevicePermissionActions, NativeAppActions, ScreenRefreshActions } from '@/core/app-state/actions';
import { selectLastSelectedCoin } from '@/core/last-coin';
import {
  selectIsLoggedIn,
  selectIsUserLoading,
  selectLastUpdated,
  selectMineKovraAvailableAtTimestamp,
} from '@/core/session';
import { reloadUser } from '@/core/session/actions';
import { type Action, type ActionOf, flushStore } from '@/core/store';
import { cancelPlanned } from '@/platform/notifications';
import { handleIntercomPushMessage } from '@/platform/supportMessenger';
import { miningReminder } from '../../miningReminder';
import type { ScreenParams } from '../screenParams';

const { changeNativeAppState, setTouchIdStatus } = NativeAppActions;

/** After so long away, what a screen shows is no longer worth much. */
const LONG_AWAY = 5 * 60_000;
const JUST_NOW = 10_000;

/** Waits until the app comes to the front or leaves it; a state that holds already does not count. */
export const becomes = (state: 'active' | 'background') =>
  take(({ type, payload }: Partial<Action>) => type === changeNativeAppState.success.type && payload === state);

export function* handleChangeNativeAppState({ payload: state }: ActionOf<typeof changeNativeAppState.request>) {
  const previous = yield* select(selectCurrentAppStatus);
  if (state === previous) return;
  if (state === 'active') yield* welcomeBack();
  if (state === 'background') {
    sendEventLog('Become Background');
    yield* spawn(handleScheduledKovraNotification);
  }
  // Phones may end an app in the background without another word.
  if (previous !== 'active' || state === 'background') yield* call(flushStore);
  yield* put(changeNativeAppState.success(state));
}

/** While the app was away, anything may have changed: in the phone's settings, in the user's account, in the wallet. */
function* welcomeBack() {
  void handleIntercomPushMessage();
  yield* put(DevicePermissionActions.checkAllPermissions());
  yield* spawn(checkTouchIdStatus);
  // The start of the app asks for all this by itself.
  const hasJustCome = Date.now() - (yield* select(selectLastUpdated)) < JUST_NOW;
  if ((yield* select(selectIsLoggedIn)) && !hasJustCome) {
    if (!(yield* select(selectIsUserLoading))) yield* put(reloadUser());
    yield* put(fetchCoinAccount({ coinCurrency: (yield* select(selectLastSelectedCoin)) || 'btc' }));
  }
  sendEventLog('Become Active');
}

function* checkTouchIdStatus() {
  const { getTouchIdStatus } = yield* call(() => import('@/core/biometrics'));
  yield* put(setTouchIdStatus(yield* call(getTouchIdStatus)));
}

function* handleScheduledKovraNotification() {
  const reminder = yield* call(miningReminder, yield* select(selectMineKovraAvailableAtTimestamp));
  if (!reminder) return;
  const { planReminder } = yield* call(() => import('@/core/push'));
  yield* call(() => planReminder(reminder).catch(() => {})); // notifications are switched off
}

/** Whoever has left is reminded of nothing: the next one to look at this phone may be somebody else. */
export const forgetReminders = () => cancelPlanned().catch(reportError);

/** Whoever comes back after a long time finds the screen loaded anew. */
export function* handleWorkaroundReloadApp() {
  for (;;) {
    yield* becomes('active');
    const leftAt = yield* select(selectBackgroundAt);
    const screen = yield* select(selectCurrentRoute);
    if (!screen || leftAt === 0 || Date.now() - leftAt < LONG_AWAY) continue;
    const { match, routerID } = (screen.params ?? {}) as Partial<ScreenParams>;
    yield* put(ScreenRefreshActions.reloadAfterInactive({ name: screen.name, params: match?.params, routerID }));
  }
}
