/*
 * Ties the shell's actions to their handlers and keeps the small ones here: messenger, language,
 * bar colours, network and reset. watchApp has to run before startAppAction is dispatched, because
 * a listener hears only what comes after it. With takeLatest a new action cancels the handler
 * still at work on the last one. The handlers pass nothing to each other directly; they read the
 * store and put further actions.
 */
import { StatusBar } from 'react-native';
import { all, call, fork, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import type { ActionOf } from '@/core/store';
import { loadTranslation } from '@/i18n';
import { changeAndroidNavBarColor } from '@/platform/bars';
import { canReachUrl } from '@/platform/canReachUrl';
import { crashReports } from '@/platform/crashReports';
import { settings } from '@/platform/settings';
import { decodeDomains } from '@/platform/settingsRecord';
import { displayIntercomMessenger } from '@/platform/supportMessenger';
import * as actions from '../core/actions';
import { textOn } from '../core/colors';
import { BUILT_IN_BACKUP_DOMAINS } from '../core/constants';
import { USER_RESTART_APP_WHEN_WEB_ERROR_EVENT, VISIT_DISCOVER_EVENT } from '../core/events';
import {
  selectLanguageCode,
  selectMainColor,
  selectNetworkReachable,
  selectSiteDomain,
  selectWebViewState,
} from '../core/selectors';
import { ShellNativeServices } from '../core/services';
import { setShellLanguage } from '../core/texts';
import { handleSendBugReport } from './bugReport';
import { handleChangeAppStateActive, handleChangeAppStateBackground, watchReloadApp } from './comingAndGoing';
import { forgetFailures } from './domains';
import { handleSwitchNativeVersion } from './leaveForNewerApp';
import { handleChangeCoinCurrency, handleChangeCountry, handleSetCountries } from './market';
import { handleOpenNotification } from './notifications';
import { handleInitPath, handleStartApp } from './start';

/** The start of the shell, and all that happens around the page. */
export function* watchApp() {
  yield* takeLatest(actions.startAppAction, handleStartApp);
  // With takeEvery a second change doesn't cancel the work on the first, unlike the listeners
  // around it.
  yield* takeEvery(actions.changeCountry, handleChangeCountry);
  yield* takeLatest(actions.setCountries, handleSetCountries);
  yield* takeLatest(actions.changeAppStateActiveAction, handleChangeAppStateActive);
  yield* takeLatest(actions.changeAppStateBackgroundAction, handleChangeAppStateBackground);
  yield* takeLatest(actions.changeCoinCurrency, handleChangeCoinCurrency);
  yield* takeLatest(actions.displayIntercomMessageAction, handleDisplayIntercom);
  yield* takeLatest([actions.setLanguageCodeAction, actions.applyI18Action], handleApplyI18n);
  yield* takeLatest(actions.initPath, handleInitPath);
  yield* takeLatest([actions.updateStatusBarColorAction, actions.setMobileSites], handleUpdateStatusBar);
  yield* takeLatest(actions.changeNetworkAccess, handleNetworkAccessChanged);
  yield* takeLatest(actions.resetAppAction, handleResetApp);
  yield* takeLatest(actions.sendBugReportAction, handleSendBugReport);
  // Forked without an action, since it does its own listening in an endless loop; a plain yield*
  // would never reach the lines below.
  yield* fork(handleOpenNotification);
  yield* takeLatest(actions.tryBetakiroExperimentalAction, handleSwitchNativeVersion);
  yield* fork(watchReloadApp);
  yield* takeLatest(actions.visitDiscoverAction, () => ShellNativeServices.sendLogEvent(VISIT_DISCOVER_EVENT));
}

/**
 * The error is caught here because takeLatest runs its handlers as attached forks: one that
 * escapes would abort watchApp and end all of its listeners.
 */
function* handleDisplayIntercom() {
  try {
    yield* call(displayIntercomMessenger);
  } catch (error) {
    crashReports.exception(error);
  }
}

function* handleApplyI18n() {
  const language = yield* select(selectLanguageCode);
  // Also called when no language is set, while the translation is loaded only for a language that
  // is there.
  setShellLanguage(language);
  // The device's own dialogs speak the words of the newer app. Nobody waits for those.
  if (language) loadTranslation(language).catch(() => {});
}

function* handleUpdateStatusBar() {
  const color = yield* select(selectMainColor);
  // Judged by the text that suits the colour: where that is white, the background counts as dark
  // and the bar gets light content. Whatever else textOn returns counts as a light background.
  const isLight = textOn(color) !== '#FFFFFF';
  StatusBar.setBarStyle(isLight ? 'dark-content' : 'light-content');
  yield* call(changeAndroidNavBarColor, color, isLight);
}

/** A phone may have a network that leads nowhere: only an answer from outside proves the internet. */
function* handleNetworkAccessChanged({ payload: { isConnected } }: ActionOf<typeof actions.changeNetworkAccess>) {
  // Read before the new value is put, as the step from unreachable to reachable is what matters
  // below.
  const wasReachable = yield* select(selectNetworkReachable);
  const outside = [...decodeDomains(settings.ADDRESS_LOOKUP_URLS), yield* select(selectSiteDomain)];
  // The addresses are asked at the same time, and one good answer is enough. Without a connection
  // nobody is asked: the empty list makes isReachable false.
  const answers = isConnected ? yield* all(outside.map(address => call(canReachUrl, address))) : [];
  const isReachable = answers.some(Boolean);
  yield* put(actions.setNetworkReachableAction(isReachable));
  // Goes on only when the internet has just come back. Earlier failures say little about the
  // domains then, and a page that shows an error is loaded again.
  if (!isReachable || wasReachable) return;
  forgetFailures();
  if ((yield* select(selectWebViewState)).hasError) yield* put(actions.reloadPage());
}

/** The page doesn't come: the next start knows nothing of where it was, or on which domain. */
function* handleResetApp() {
  ShellNativeServices.sendLogEvent(USER_RESTART_APP_WHEN_WEB_ERROR_EVENT);
  yield* put(actions.setBackupDomainsAction(BUILT_IN_BACKUP_DOMAINS));
  yield* put(actions.setHealthCheckDomainsAction([]));
  yield* put(actions.setActiveDomainAction(null));
  yield* put(actions.setWebViewActiveSrefAction(null));
  yield* put(actions.setWebViewNavigationUriAction(null));
  // The cleared values have to be written out before the restart, or the next start could restore
  // the old ones.
  yield* call(ShellNativeServices.flushPersistData);
  yield* call(ShellNativeServices.restartApp);
}
