import { delay, put, race, select, spawn, take } from 'typed-redux-saga';
import type { ActionOf } from '@/core/store';
import { webViewRef } from '../bridge';
import { loadedDomFromBridge, sendMessageToWebViewAction } from '../bridge/actions';
import {
  type changeNavigationStateAction,
  type gotoPage,
  navigateToSrefAction,
  onLoadEndWebViewAction,
  onLoadStartWebViewAction,
  openRootUrl,
  reloadPage,
  setBottomTabActiveSrefAction,
  setWebViewActiveSrefAction,
  setWebViewNavigationUriAction,
} from '../core/actions';
import { isUrlDomainInList } from '../core/addresses';
import { SLOW_NETWORK_TIMEOUT } from '../core/constants';
import { FORCE_RELOAD_WEB_EVENT, GO_TO_PAGE } from '../core/events';
import {
  selectBottomTabActiveSref,
  selectOwnDomains,
  selectWebViewActiveSref,
  selectWebViewNavigationUri,
  selectWebViewState,
} from '../core/selectors';
import { ShellNativeServices } from '../core/services';
import { whenPageListens } from './whenPageListens';

/** Menu, back button and notifications: the page that is open goes there, without a load. */
export function* handleGoToPage({ payload: { sref } }: ActionOf<typeof gotoPage>) {
  if (!sref) return;
  const prevSref = yield* select(selectWebViewActiveSref);
  if (sref !== prevSref) {
    yield* put(setWebViewActiveSrefAction(sref));
    ShellNativeServices.sendLogEvent(GO_TO_PAGE, { sref, prevSref });
  }
  if (sref !== (yield* select(selectBottomTabActiveSref))) yield* put(setBottomTabActiveSrefAction(sref));
  yield* put(navigateToSrefAction(sref));
}

export const watchNavigateToCurrentSref = () =>
  whenPageListens(
    navigateToSrefAction,
    { from: pageListens, until: [onLoadStartWebViewAction, reloadPage] },
    handleNavigateToSref,
  );

/** A load is over before our page's code runs: until that says so, nobody there hears what is said. */
function* pageListens() {
  for (;;) {
    yield* take(onLoadEndWebViewAction);
    if ((yield* select(selectWebViewState)).domLoaded || !(yield* isPageOurs())) return;
    const { isNewLoad } = yield* race({
      isThere: take(loadedDomFromBridge),
      isSilent: delay(SLOW_NETWORK_TIMEOUT),
      isNewLoad: take(onLoadStartWebViewAction),
    });
    if (!isNewLoad) return;
  }
}

function* handleNavigateToSref({ payload: { sref } }: ActionOf<typeof navigateToSrefAction>) {
  if (sref.startsWith('back#')) yield* goBack();
  else if (sref.startsWith('reload#')) yield* forceReload();
  else if (!(yield* isPageOurs())) yield* comeHomeFor(sref);
  else if (sref.startsWith('show_system_messages#')) yield* put(sendMessageToWebViewAction('SHOW_SYSTEM_MESSAGES:'));
  else yield* put(sendMessageToWebViewAction(`GOTO:${sref}`));
}

/** Somebody else's page, as where people pay, does not hear us. */
export function* isPageOurs() {
  const address = yield* select(selectWebViewNavigationUri);
  return !address || isUrlDomainInList(address, yield* select(selectOwnDomains));
}

/** The menu was pressed over such a page: ours has to be there first. What is asked of it while it loads waits for it. */
function* comeHomeFor(sref: string) {
  yield* spawn(function* () {
    yield* take(onLoadStartWebViewAction);
    yield* put(navigateToSrefAction(sref));
  });
  yield* put(openRootUrl());
}

function* forceReload() {
  ShellNativeServices.sendLogEvent(FORCE_RELOAD_WEB_EVENT);
  yield* put(reloadPage());
}

/** Our page goes back by itself. */
function* goBack() {
  if (yield* isPageOurs()) yield* put(sendMessageToWebViewAction('GOBACK:'));
  else webViewRef.current?.goBack();
}

/** A reload, and the next start, come back to where the page is. */
export function* handleChangeNavigationState({ payload: { url } }: ActionOf<typeof changeNavigationStateAction>) {
  if (url !== (yield* select(selectWebViewNavigationUri))) yield* put(setWebViewNavigationUriAction(url));
}
