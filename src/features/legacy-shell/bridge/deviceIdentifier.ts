/*
 * Answers the page's question for a push identifier with a token or with a word that says why
 * there is none. Permission decides between fetchPushToken and onEmptyToken, and both end in keep,
 * which stores the value and hands it back for the reply.
 */
import { call, put } from 'typed-redux-saga';
import { crashReports } from '@/platform/crashReports';
import { setDeviceIdentifier } from '../core/actions';
import { ShellNativeServices } from '../core/services';
import { t } from '../core/texts';
import type { FromPage } from './actions';
import { reply } from './reply';

/** By this the server reaches the phone with push messages, or knows why it can't. */
export function* handleRequestDeviceIdentifierFromBridge(message: FromPage) {
  try {
    // The user is asked only if permission isn't there yet.
    const isPermitted =
      (yield* call(ShellNativeServices.hasMessagingPermission)) ||
      (yield* call(ShellNativeServices.requestMessagingPermission));
    const identifier = yield* isPermitted ? fetchPushToken() : onEmptyToken();
    yield* reply(message, String(identifier));
  } catch (error) {
    crashReports.exception(error);
  }
}

function* fetchPushToken() {
  try {
    const token = yield* call(ShellNativeServices.getFcmToken);
    // An empty token is treated like a refused permission.
    return yield* token ? keep(token) : onEmptyToken();
  } catch (error) {
    crashReports.exception(error);
    return null;
  }
}

function* onEmptyToken() {
  // An emulator gets its own word and no alert.
  if (yield* call(ShellNativeServices.isEmulator)) return yield* keep('simulator');
  ShellNativeServices.showAlert(t('push_info'), t('push_noti_off_warning'));
  return yield* keep('push_denied');
}

function* keep(deviceIdentifier: string) {
  yield* put(setDeviceIdentifier({ deviceIdentifier }));
  return deviceIdentifier;
}
