/*
 * Joins the page and the shell in both directions. A message of the page reaches the saga as a
 * `fromPage` action, and the table picks the handler by the message's name. Handlers change the
 * store or call the phone; an answer goes out as `sendMessageToWebViewAction`, which the first
 * watcher hands to the web view held in `webViewRef`.
 */
import { call, put, select, takeEvery } from 'typed-redux-saga';
import type { Action } from '@/core/store';
import type { ToShell } from '@/navigation/shell-bridge/messages';
import { crashReports } from '@/platform/crashReports';
import {
  changeCountry,
  setCountries,
  setServerEnv,
  setTitle,
  updateCoinsData,
  updateTabBarItems,
} from '../core/actions';
import { selectOwnDomains } from '../core/selectors';
import { type FromPage, fromPage, sendMessageToWebViewAction } from './actions';
import { handleRequestDeviceIdentifierFromBridge } from './deviceIdentifier';
import { handleOpenExternalLinkFromBridge } from './links';
import * as page from './pageState';
import { forgetReminders, handleSetScheduleNotification } from './reminders';
import { handleSocialAuthFromBridge } from './socialAuth';
import * as touchId from './touchId';
import { webViewRef } from './webViewRef';

/**
 * Generators and plain functions both fit, since `call` runs the one and takes the result of the
 * other.
 */
type Handler = (message: FromPage) => unknown;

/** What the shell only keeps for the frame around the page. */
const keep = <Payload>(change: (value: Payload) => Action, read: (text: string) => Payload = JSON.parse): Handler =>
  function* ({ payload }) {
    // Reading comes before the put, so text that is not valid JSON throws here and the store keeps
    // its old value.
    yield* put(change(read(payload)));
  };
/**
 * For payloads that are bare text: `JSON.parse` would throw on a country path such as "vn-en".
 */
const asText = (payload: string) => payload;

/** By the names that the page gives its messages. */
const handlers: Partial<Record<ToShell, Handler>> = {
  LOADED_DOM: page.handleLoadedDomFromBridge,
  SET_JSTORAGE: page.handleSetJStorageFromBridge,
  SET_WEBVIEW_STATE: page.handleSetWebViewStateFromBridge,
  RETRIEVE_JSTORAGE: page.retrieveJstorage,
  CHANGE_MODE: page.handleChangeModeFromBridge,
  SEND_MOBILE_SITES: page.handleMobileSitesFromBridge,
  UPDATE_MENU_ITEMS: page.handleUpdateMenuItemsFromBridge,
  UPDATE_EXCHANGE_RATES: page.handleUpdateExchangeRatesFromBridge,
  // The page is there already: loading it anew would throw its reader off an offer of another market.
  SEND_CURRENT_COUNTRY: keep(path => changeCountry(path, false), asText),
  SET_TITLE: keep(setTitle, asText),
  SET_SERVER_ENV: keep(setServerEnv),
  SEND_SITE_COUNTRIES: keep(setCountries),
  UPDATE_TAB_BAR_ITEMS: keep(updateTabBarItems),
  UPDATE_COINS_DATA: keep(updateCoinsData),

  ENABLE_TOUCH_ID: touchId.handleEnableTouchIdFromBridge,
  DISABLE_TOUCH_ID: touchId.handleDisableTouchIdFromBridge,
  CHECK_HAS_TOUCH_ID_KEY: touchId.handleCheckHasTouchIdFromBridge,
  CHECK_TOUCH_ID_AVAILABILITY: touchId.handleCheckTouchIdAvailabilityFromBridge,
  CONFIRM_WITH_TOUCH_ID: touchId.confirmWithTouchIdFromBridge,
  CONFIRM_WITH_TOUCH_ID_WITHOUT_TOKEN: touchId.confirmWithTouchIdWithoutTokenFromBridge,

  REQUEST_DEVICE_IDENTIFIER: handleRequestDeviceIdentifierFromBridge,
  SOCIAL_AUTH: handleSocialAuthFromBridge,
  SET_SCHEDULE_NOTIFICATION: handleSetScheduleNotification,
  CANCEL_SCHEDULED_NOTIFICATIONS: forgetReminders,
  OPEN_EXTERNAL_LINK: handleOpenExternalLinkFromBridge,
  CONSOLE_ERROR: ({ payload }) => crashReports.message(payload),
};

/** Does for the page what only the phone can, and carries to it what the shell says. */
export function* watchWebViewBridge() {
  yield* takeEvery(sendMessageToWebViewAction, function* ({ payload }) {
    // Without a web view the message is dropped, not kept for the next one, and the domains are
    // not even selected.
    webViewRef.current?.say(payload, yield* select(selectOwnDomains));
  });
  // Each name gets its own watcher, and `takeEvery` does not wait: a second message may start
  // while the first is still being handled.
  for (const [name, handle] of Object.entries(handlers))
    yield* takeEvery(fromPage(name as ToShell), function* ({ payload }) {
      // The catch has to sit inside the forked handler. An error that left it would abort the
      // parent saga, and with it the watchers of all other messages.
      try {
        yield* call(handle, payload);
      } catch (error) {
        crashReports.exception(error); // a message that cannot be read changes nothing
      }
    });
}
