import { call, put, select } from 'typed-redux-saga';
import type { MenuItem } from '@/navigation/menus/records';
import { crashReports } from '@/platform/crashReports';
import {
  activeMenuItem,
  changeCoinCurrency,
  setCanCommunicateToWebViewAction,
  setJstorage,
  setMobileSites,
  setWebViewDomLoadedAction,
  setWebViewErrorAction,
  setWebViewOverMaxNetworkTimeoutAction,
  updateExchangeRates,
  updateMenuItems,
} from '../core/actions';
import { moveToDomain } from '../core/addresses';
import { DEFAULT_COIN_CURRENCY } from '../core/constants';
import { CONNECTED_TO_WEBVIEW } from '../core/events';
import { normalizeMenuItem } from '../core/pageReferences';
import type { Jstorage, MobileSites, StateReference } from '../core/records';
import {
  selectCanCommunicateToWebView,
  selectCoinCurrency,
  selectInstallationTimeMs,
  selectMobileSites,
  selectSiteDomain,
  selectUserId,
  selectWebViewState,
} from '../core/selectors';
import { ShellNativeServices } from '../core/services';
import type { FromPage } from './actions';
import { recordOf } from './hearPage';
import { reply } from './reply';

interface PageState {
  jstorage: Jstorage;
  activeSref: StateReference;
}

const isRecord = (value: unknown): value is Jstorage => !!value && typeof value === 'object';

/** The page is there: whatever was said of a slow line or a failed load is over. */
export function* handleLoadedDomFromBridge() {
  if (!(yield* select(selectCanCommunicateToWebView))) {
    ShellNativeServices.sendLogEvent(CONNECTED_TO_WEBVIEW);
    yield* put(setCanCommunicateToWebViewAction(true));
  }
  yield* put(setWebViewDomLoadedAction(true));
  yield* put(setWebViewOverMaxNetworkTimeoutAction(false));
  yield* put(setWebViewErrorAction(null));
}

/** What the page keeps, and the page that is open; each counts by itself. */
export function* handleSetWebViewStateFromBridge(message: FromPage) {
  const { jstorage, activeSref } = recordOf<PageState>(message);
  if (isRecord(jstorage)) yield* put(setJstorage(jstorage));
  if (typeof activeSref === 'string') yield* put(activeMenuItem(activeSref));
}

/** Somebody signed in or out, or went to another page. */
export function* handleSetJStorageFromBridge(message: FromPage) {
  const previousId = yield* select(selectUserId);
  const { jstorage, activeSref } = recordOf<PageState>(message);
  if (!isRecord(jstorage) || typeof activeSref !== 'string') return;
  yield* updateLogContext(jstorage);
  yield* put(activeMenuItem(activeSref));
  yield* put(setJstorage(jstorage));
  const { user } = jstorage;
  if (user?.id && user.intercom_id && user.id !== previousId) yield* call(ShellNativeServices.updateIntercomUser, user);
}

function* updateLogContext({ user }: Jstorage) {
  if ((yield* select(selectUserId)) === user?.id) return;
  const installationTimeMs = yield* select(selectInstallationTimeMs);
  try {
    yield* call(ShellNativeServices.setLoggerUserId, user?.id ? String(user.id) : null, { installationTimeMs });
  } catch (error) {
    crashReports.exception(error);
  }
}

/** Gives the page back what it told at an earlier visit: a browser may have emptied its storage since. */
export function* retrieveJstorage(message: FromPage) {
  const { jstorage, deviceIdentifier } = yield* select(selectWebViewState);
  yield* reply(message, JSON.stringify({ user: jstorage.user, device_uuid: deviceIdentifier }));
}

/** The page sends a short menu first, and the whole of it in its last entry. */
export function* handleUpdateMenuItemsFromBridge({ payload }: FromPage) {
  const items: (MenuItem & { consolidatedMenuItems?: MenuItem[] })[] = JSON.parse(payload);
  const whole = items.find(item => item.consolidatedMenuItems)?.consolidatedMenuItems ?? items;
  yield* put(updateMenuItems(whole.map(normalizeMenuItem)));
}

export function* handleUpdateExchangeRatesFromBridge(message: FromPage) {
  const rates = recordOf(message);
  yield* put(updateExchangeRates(rates));
  ShellNativeServices.setWidgetExchangeRatesData(rates);
}

/** Where each coin's market is: on the domain that can be reached now. */
export function* handleMobileSitesFromBridge({ payload }: FromPage) {
  const domain = yield* select(selectSiteDomain);
  const sites = Object.entries(JSON.parse(payload) as MobileSites);
  const moved = sites.map(([coin, site]) => [coin, { ...site, url: moveToDomain(site.url, domain) }]);
  yield* put(setMobileSites(Object.fromEntries(moved)));
}

/** The page is about another coin now; one without a market leaves the shell with the first. */
export function* handleChangeModeFromBridge({ payload }: FromPage) {
  const sites = yield* select(selectMobileSites);
  const code = payload.toLowerCase();
  const coin = Object.hasOwn(sites ?? {}, code) ? code : DEFAULT_COIN_CURRENCY;
  if (coin !== (yield* select(selectCoinCurrency))) yield* put(changeCoinCurrency(coin));
}
