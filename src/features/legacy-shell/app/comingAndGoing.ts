import { buffers } from 'redux-saga';
import { actionChannel, call, fork, put, select, take } from 'typed-redux-saga';
import type { Action } from '@/core/store';
import { settings } from '@/platform/settings';
import { tell } from '../bridge';
import {
  changeAppStateActiveAction,
  changeAppStateBackgroundAction,
  initPath,
  removedOutdatedNotifications,
  retryWithBackupDomainsAction,
  setAppStateAction,
  setBackgroundTimeToExpiredAction,
  setBackupDomainsAction,
  setDeviceIdentifier,
  setHealthCheckDomainsAction,
  setTouchIdAvailabilityAction,
} from '../core/actions';
import { CHECK_DOMAIN_TIME_INTERVAL, REMOTE_CONFIG_FETCH_TIME, SEC_IN_MS } from '../core/constants';
import {
  selectAppScheduledNotifications,
  selectBackgroundTimeToExpired,
  selectCurrentAppState,
  selectIsTouchIdAvailable,
  selectIsUpdateAvailable,
  selectLastBackgroundTime,
  selectNotificationCount,
  selectWebViewState,
} from '../core/selectors';
import { ShellNativeServices } from '../core/services';

/** While the app was away, anything may have changed: in the phone's settings, on the line, at the exchange. */
export function* handleChangeAppStateActive() {
  if ((yield* select(selectCurrentAppState)) === 'active') return;
  yield* put(setAppStateAction('active'));
  yield* fork(checkDeviceTouchIdAvailability);
  yield* fork(ShellNativeServices.setBadgeNumber, 0);
  yield* call(ShellNativeServices.clearAllNotifications);
  yield* fork(handleNotificationPermission);
  yield* put(removedOutdatedNotifications());
  // Each under the id of its type, so none is planned twice.
  for (const reminder of Object.values(yield* select(selectAppScheduledNotifications)))
    yield* call(ShellNativeServices.setScheduleNotification, reminder);

  // Since this start the app may not have been away yet: then all of it is old.
  const left = yield* select(selectLastBackgroundTime);
  const away = Date.now() - left;
  if (away > REMOTE_CONFIG_FETCH_TIME * SEC_IN_MS) {
    yield* handleFetchBackupDomains();
    yield* handleFetchBackgroundMinuteExpired();
  }
  if (away > CHECK_DOMAIN_TIME_INTERVAL) yield* put(retryWithBackupDomainsAction(left === 0));
  yield* call(ShellNativeServices.handleIntercomPushMessage);
}

export function* handleChangeAppStateBackground() {
  if ((yield* select(selectCurrentAppState)) === 'background') return;
  yield* put(setAppStateAction('background'));
  const waiting = yield* select(selectNotificationCount);
  if (waiting) yield* call(ShellNativeServices.setBadgeNumber, waiting);
  yield* call(ShellNativeServices.flushPersistData);
  if (yield* select(selectIsUpdateAvailable)) yield* call(ShellNativeServices.restartApp);
}

function* checkDeviceTouchIdAvailability() {
  const isAvailable = yield* call(ShellNativeServices.isTouchIdAvailableAndEnrolled);
  if (isAvailable === (yield* select(selectIsTouchIdAvailable))) return;
  yield* put(setTouchIdAvailabilityAction(isAvailable));
  yield* tell('TOUCH_ID_AVAILABILITY', isAvailable);
}

/** Notifications were off, and somebody has turned them on in the phone's settings: the server may reach them again. */
function* handleNotificationPermission() {
  if ((yield* select(selectWebViewState)).deviceIdentifier !== 'push_denied') return;
  const deviceIdentifier =
    (yield* call(ShellNativeServices.hasMessagingPermission)) && (yield* call(ShellNativeServices.getFcmToken));
  if (deviceIdentifier) yield* put(setDeviceIdentifier({ deviceIdentifier }));
}

/** The operator's list of the website's domains. What cannot be read changes nothing. */
function* handleFetchBackupDomains() {
  try {
    const text = yield* call(() => ShellNativeServices.getRemoteConfigValue('service_domains'));
    const { domains = [], health_check_domains: checks } = JSON.parse(text ?? '');
    const hasOurs = !settings.API_URL || domains.includes(settings.API_URL);
    yield* put(setBackupDomainsAction(hasOurs ? domains : [settings.API_URL, ...domains]));
    if (checks?.length) yield* put(setHealthCheckDomainsAction(checks));
  } catch {
    // the domains that are known stay
  }
}

function* handleFetchBackgroundMinuteExpired() {
  const time = yield* call(() => ShellNativeServices.getRemoteConfigValue('background_time_to_expired_ms'));
  if (time) yield* put(setBackgroundTimeToExpiredAction(time));
}

/** Somebody who was away for long starts anew, unless a link has brought them back. */
export function* watchReloadApp() {
  const moves = yield* actionChannel(
    [changeAppStateActiveAction.type, changeAppStateBackgroundAction.type, initPath.type],
    buffers.expanding<Action>(),
  );
  let isBroughtByLink = false;
  for (;;) {
    const { type } = yield* take(moves);
    if (type !== changeAppStateActiveAction.type) isBroughtByLink = type === initPath.type;
    else if (!isBroughtByLink) yield* handleReloadWebView();
  }
}

function* handleReloadWebView() {
  const left = yield* select(selectLastBackgroundTime);
  const longest = yield* select(selectBackgroundTimeToExpired);
  if (left > 0 && Date.now() - left >= longest) yield* call(ShellNativeServices.restartApp);
}
