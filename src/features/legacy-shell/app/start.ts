/*
 * Records a start of the app and leads the web view to its first page. handleStartApp takes one of
 * two ways: a link is put as initPath, whose handler picks one of our domains and goes on through
 * openAddress; without a link, the coin, the backup domains and a waiting notification get their
 * turn. The steps talk through the store, so what is read before a put keeps its older value.
 */
import { call, fork, put, select } from 'typed-redux-saga';
import type { ActionOf } from '@/core/store';
import { settings } from '@/platform/settings';
import {
  applyI18Action,
  changeAppStateActiveAction,
  changeCoinCurrency,
  initPath,
  installAppAction,
  openNotificationAction,
  retryWithBackupDomainsAction,
  saveStartAppTimeAction,
  setActiveDomainAction,
  startWebViewLoadRequestAction,
  updateStatusBarColorAction,
} from '../core/actions';
import { isUrlDomainInList, moveToDomain } from '../core/addresses';
import { DEFAULT_COIN_CURRENCY } from '../core/constants';
import { APP_INSTALLED, START_APP_EVENT } from '../core/events';
import {
  selectCoinCurrency,
  selectCurrentWebViewUri,
  selectInstallationTimeMs,
  selectLastStartAppAtMs,
  selectOwnDomains,
  selectSiteDomain,
  selectUserId,
} from '../core/selectors';
import { ShellNativeServices } from '../core/services';
import { openAddress } from './openAddress';

export function* handleStartApp() {
  const installationTimeMs = yield* select(selectInstallationTimeMs);
  if (installationTimeMs === 0) {
    yield* put(installAppAction());
    ShellNativeServices.sendLogEvent(APP_INSTALLED, { installation_source: settings.MOBILE_DIST_TYPE });
  }
  yield* fork(sendStartAppEvent);
  const userId = yield* select(selectUserId);
  // On a first start this still passes 0, since the time was read before installAppAction was put.
  yield* call(ShellNativeServices.setLoggerUserId, userId ? String(userId) : null, { installationTimeMs });
  // The page of the last visit is loading already.
  const restored = yield* select(selectCurrentWebViewUri);
  if (restored) yield* put(startWebViewLoadRequestAction(restored));
  yield* put(changeAppStateActiveAction());
  yield* put(applyI18Action());

  const link = yield* call(initialLink);
  // A link ends the start here, so a notification is looked for only when no link came.
  if (link) {
    yield* put(initPath(link));
    yield* put(updateStatusBarColorAction());
    return;
  }
  if (!(yield* select(selectCoinCurrency))) yield* put(changeCoinCurrency(DEFAULT_COIN_CURRENCY));
  yield* put(updateStatusBarColorAction());
  yield* put(retryWithBackupDomainsAction(true));
  const notification = yield* call(ShellNativeServices.getInitialNotification);
  if (notification) yield* put(openNotificationAction(notification));
}

/**
 * A failed lookup counts as no link; otherwise the rejection would break off the start.
 */
const initialLink = () => ShellNativeServices.getInitialURL().catch(() => undefined);

/** Once a day. */
function* sendStartAppEvent() {
  // Has to be read before saveStartAppTimeAction is put: with the new time in the store, both
  // dates would be today and the event would not be sent.
  const lastStart = new Date(yield* select(selectLastStartAppAtMs));
  if (lastStart.toDateString() !== new Date().toDateString()) ShellNativeServices.sendLogEvent(START_APP_EVENT);
  yield* put(saveStartAppTimeAction());
}

/**
 * A link opens its page. Whatever host it names, only our own sites are shown here: anybody can send a link, and a page in
 * this place speaks in our name.
 */
export function* handleInitPath({ payload: { url } }: ActionOf<typeof initPath>) {
  const domains = yield* select(selectOwnDomains);
  // The scheme is swapped for https first, so that a link in the app's own scheme can be matched
  // by its host. The first match in the list wins, and without one the current site domain takes
  // over.
  const own = domains.find(domain => isUrlDomainInList(url.replace(/^vantorix:/, 'https:'), [domain]));
  const domain = own ?? (yield* select(selectSiteDomain));
  yield* put(setActiveDomainAction(domain));
  yield* openAddress(moveToDomain(url, domain));
}
