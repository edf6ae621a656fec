import { eventChannel } from 'redux-saga';
import { call, put, select, spawn, takeLatest } from 'typed-redux-saga';
import { sendEventLog } from '@/core/analytics';
import { PermissionType, selectPermissionStatus } from '@/core/app-state';
import { DevicePermissionActions, NativeAppActions } from '@/core/app-state/actions';
import { selectCurrentCountry } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { afterFirstScreen } from '@/core/socket/connection';
import { getAsyncStorageItem, saveItem } from '@/core/storage';
import type { RootState } from '@/core/store';
import { changeAndroidNavBarColor } from '@/platform/bars';
import { hideSplashScreen } from '@/platform/splash';
import { initIntercom } from '@/platform/supportMessenger';
import { isProdEnv, isTestEnv, isTestPerfEnv } from '@/platform/target';
import { COLORS } from '@/ui/kit/config/colors';
import { setupDeepLink } from './links';

/** The start of the app. What goes on beside it may fail without keeping the first screen away. */
export function* handleStartApp() {
  yield* call(hideSplashScreen);
  if (isProdEnv) yield* spawn(sendStartAppEvent);
  yield* spawn(setupFirebase);
  yield* spawn(suggestNotificationPermission);
  initIntercom();
  void changeAndroidNavBarColor(COLORS.white, true);
  const country = yield* select((state: RootState) => selectCurrentCountry(state));
  yield* put(stateGo({ type: 'root.landing', payload: { mode: 'home', country } }));
  // Only now: the link that started the app leads on from the home page, which must not cover its page.
  yield* spawn(setupDeepLink);
}

/** When the app was last started, in ms since the epoch. */
const LAST_START = 'last-start-app-at';
const dayOf = (time: number) => new Date(time).toDateString();

/** Counts people, not starts: one event a day. */
function* sendStartAppEvent() {
  const now = Date.now();
  const last = yield* call(getAsyncStorageItem<number>, LAST_START);
  if (last === undefined || dayOf(last) !== dayOf(now)) sendEventLog('Start App');
  yield* call(saveItem, LAST_START, now);
}

function* setupFirebase() {
  yield* call(() => new Promise<void>(afterFirstScreen));
  const { getFcmToken, listenFcmMessage, listenFcmTokenRefresh } = yield* call(() => import('@/core/push'));
  listenFcmMessage();
  const refreshed = eventChannel<string>(listenFcmTokenRefresh);
  yield* takeLatest(refreshed, handleRefreshFcmToken);
  const token = yield* call(() => getFcmToken().catch(() => undefined)); // refused or offline: it comes by itself later
  if (token) yield* put(NativeAppActions.setFcmToken(token));
}

function* handleRefreshFcmToken(token: string) {
  yield* put(NativeAppActions.setFcmToken(token));
}

/** Asks once for the right to show notifications; nobody who said no for good is asked again. */
function* suggestNotificationPermission() {
  if (isTestEnv || isTestPerfEnv) return;
  const status = yield* select((state: RootState) => selectPermissionStatus(state, PermissionType.NOTIFICATION));
  if (status === null || status === 'denied')
    yield* put(DevicePermissionActions.requestPermission.request(PermissionType.NOTIFICATION));
}
