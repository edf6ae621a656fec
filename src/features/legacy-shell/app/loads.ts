import { all, delay, put, race, select, take } from 'typed-redux-saga';
import type { ActionOf } from '@/core/store';
import { crashReports } from '@/platform/crashReports';
import { APP_FAILED_LOAD } from '@/platform/webPageRecord';
import { webViewRef } from '../bridge';
import { LOADED_DOM_FROM_BRIDGE } from '../bridge/actions';
import {
  onLoadErrorWebViewAction,
  retryWithBackupDomainsAction,
  setWebUriAction,
  setWebViewDomLoadedAction,
  setWebViewErrorAction,
  setWebViewNavigationUriAction,
  setWebViewOverMaxNetworkTimeoutAction,
  setWebViewRetryingAction,
  startWebViewLoadRequestAction,
} from '../core/actions';
import { isUrlDomainInList } from '../core/addresses';
import { ERROR_NETWORK_TIMEOUT, SLOW_NETWORK_TIMEOUT } from '../core/constants';
import { REPORT_SYSTEM_FAILURE } from '../core/events';
import { selectOwnDomains, selectWebViewState } from '../core/selectors';
import { ShellNativeServices } from '../core/services';

/**
 * Times a load: after 10 seconds of silence a panel says that the line is slow, after 40 another domain is tried. Only
 * our own pages say when they are there, so whoever pays on a partner's page is left in peace.
 */
export function* handleStartLoadRequest({
  payload,
}: ActionOf<typeof startWebViewLoadRequestAction | typeof setWebUriAction>) {
  yield* put(setWebViewOverMaxNetworkTimeoutAction(false)); // that was said of the last page
  const address = typeof payload === 'string' ? payload : payload?.url;
  if (!address || !isUrlDomainInList(address, yield* select(selectOwnDomains))) return;
  yield* all([saySlow(), failWhenSilent()]);
}

const outcome = () => take([LOADED_DOM_FROM_BRIDGE, onLoadErrorWebViewAction.type]);

function* saySlow() {
  const { isSilent } = yield* race({ heard: outcome(), isSilent: delay(SLOW_NETWORK_TIMEOUT) });
  if (isSilent) yield* put(setWebViewOverMaxNetworkTimeoutAction(true));
}

function* failWhenSilent() {
  const { isSilent } = yield* race({ heard: outcome(), isSilent: delay(ERROR_NETWORK_TIMEOUT) });
  if (isSilent) {
    yield* put(setWebViewRetryingAction(false));
    yield* put(setWebViewErrorAction('Timeout'));
    yield* put(retryWithBackupDomainsAction());
  }
  yield* put(setWebViewOverMaxNetworkTimeoutAction(false));
}

/** Whatever was said of the last load is over. */
export function* forgetLastLoad() {
  yield* put(setWebViewDomLoadedAction(false));
  yield* put(setWebViewErrorAction(null));
  yield* put(setWebViewOverMaxNetworkTimeoutAction(false));
}

/** Loads the page anew where its reader is. */
export function* handleReloadPage() {
  yield* forgetLastLoad();
  yield* put(setWebViewRetryingAction(true));
  const { currentUri, navigationUri } = yield* select(selectWebViewState);
  if (navigationUri && navigationUri !== currentUri) return void (yield* put(setWebUriAction(navigationUri)));
  if (!navigationUri) yield* put(setWebViewNavigationUriAction(currentUri));
  yield* put(startWebViewLoadRequestAction(currentUri ?? '')); // Android does not ask about a reload
  webViewRef.current?.reload();
}

export function* handleLoadEnd() {
  yield* put(setWebViewRetryingAction(false));
}

export function* handleLoadError({ payload: { error } }: ActionOf<typeof onLoadErrorWebViewAction>) {
  yield* put(setWebViewRetryingAction(false));
  yield* put(setWebViewErrorAction(error));
  // The web view itself has broken down: no other domain would help.
  if (error === APP_FAILED_LOAD) {
    crashReports.message(APP_FAILED_LOAD);
    ShellNativeServices.sendLogEvent(REPORT_SYSTEM_FAILURE);
  } else if (error) yield* put(retryWithBackupDomainsAction());
}
