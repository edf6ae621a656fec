import { call, put, select, spawn, take } from 'typed-redux-saga';
import { fetchCoinAccount } from '@/core/accounts/actions';
import { sendEventLog } from '@/core/analytics';
import { selectBackgroundAt, selectCurrentAppStatus, selectCurrentRoute } from '@/core/app-state';
import { DevicePermissionActions, NativeAppActions, ScreenRefreshActions } from '@/core/app-state/actions';
import { onThisDevice } from '@/core/clock';
import { selectLastSelectedCoin } from '@/core/last-coin';
import {
  selectIsLoggedIn,
  selectIsUserLoading,
  selectLastUpdated,
  selectMineKovraAvailableAtTimestamp,
} from '@/core/session';
import { reloadUser } from '@/core/session/actions';
import { type Action, type ActionOf, flushStore } from '@/core/store';
import { translate } from '@/i18n';
import { handleIntercomPushMessage } from '@/platform/supportMessenger';
import { isBuilt } from '../../router/pages';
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

/** Reminds the user of the next time at which the exchange's own coin can be mined. */
function* handleScheduledKovraNotification() {
  const time = onThisDevice(((yield* select(selectMineKovraAvailableAtTimestamp)) ?? 0) * 1000);
  if (time <= Date.now() || !isBuilt('root.landing', { mode: 'kovra' })) return;
  const { scheduleNotification } = yield* call(() => import('@/core/push'));
  const title = translate('remind_mining_kovra_noti_title');
  const body = translate('remind_mining_kovra_noti_body');
  const data = { sref: 'root.landing({"mode":"kovra"})' };
  yield* call(() => scheduleNotification(time, title, body, data).catch(() => {})); // notifications are switched off
}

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
