/*
 * Binds the actions that concern the whole app to their handlers and starts three endless loops
 * beside them. Watchers and loops are attached forks, so cancelling watchNativeApp ends them too.
 * They meet through the store: handleChangeNativeAppState puts the success action on which the
 * reloading of screens and the opening of links both wait.
 */
import { fork, takeEvery, takeLatest } from 'typed-redux-saga';
import { NativeAppActions } from '@/core/app-state/actions';
import { selectCountry, setLocale } from '@/core/location/actions';
import { logUserOut } from '@/core/session/actions';
import { chooseLegacyVersion } from '@/core/storage';
import { forgetReminders, handleChangeNativeAppState, handleWorkaroundReloadApp } from './appState';
import {
  handleRefreshCountry,
  handleRefreshLanguage,
  handleRequestRenderCountryAndLocale,
  handleSetCountryAndLocaleCode,
} from './countryAndLocale';
import { deferDeeplink, handleOpenLinkInApp } from './links';
import { handleCheckMandatoryUpdateVersion } from './mandatoryUpdate';
import { handleChangeNetworkAccess } from './network';
import { handleOpenAppFromNotification } from './openedNotification';
import { handleChangeNavigationState, handleSetMode } from './screens';
import { handleStartApp } from './start';

const handleRollbackToLegacyVantorix = () => chooseLegacyVersion(true);

/** Everything that happens to the app as a whole, and not to one of its screens. */
export function* watchNativeApp() {
  yield* takeLatest(NativeAppActions.startApp, handleStartApp);
  yield* takeLatest(NativeAppActions.changeNavigationState.request, handleChangeNavigationState);
  yield* takeLatest(NativeAppActions.setMode, handleSetMode);
  yield* takeLatest(NativeAppActions.setCountryAndLocaleCode, handleSetCountryAndLocaleCode);
  yield* takeLatest(NativeAppActions.requestRenderCountryAndLocale, handleRequestRenderCountryAndLocale);
  yield* takeLatest(NativeAppActions.changeNativeAppState.request, handleChangeNativeAppState);
  yield* takeEvery(logUserOut, forgetReminders);
  // A newer choice cancels one that is still loading. The cancelled one puts nothing more, so
  // waiting links are released by the end of the newer one.
  yield* takeLatest(selectCountry, handleRefreshCountry);
  yield* takeLatest(setLocale, handleRefreshLanguage);
  yield* takeLatest(NativeAppActions.changeNetworkAccess, handleChangeNetworkAccess);
  yield* takeLatest(NativeAppActions.openAppFromNotification, handleOpenAppFromNotification);
  // Each pressed link is handled to its end; takeLatest would let a second press cancel the first.
  yield* takeEvery(NativeAppActions.openLinkInApp, handleOpenLinkInApp);
  yield* takeLatest(NativeAppActions.rollBackLegacyVantorix, handleRollbackToLegacyVantorix);

  yield* fork(handleWorkaroundReloadApp);
  // Links are collected from this fork on, also while the app is in the background.
  yield* fork(deferDeeplink);
  yield* fork(handleCheckMandatoryUpdateVersion);
}
