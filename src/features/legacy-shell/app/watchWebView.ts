import { fork, takeEvery, takeLatest } from 'typed-redux-saga';
import { loadedDomFromBridge } from '../bridge/actions';
import {
  changeNavigationStateAction,
  forceRetryWithBackupDomainsAction,
  gotoPage,
  onLoadEndWebViewAction,
  onLoadErrorWebViewAction,
  openRootUrl,
  reloadPage,
  retryWithBackupDomainsAction,
  setCountryCodeAction,
  setLanguageCodeAction,
  setWebUriAction,
  startWebViewLoadRequestAction,
} from '../core/actions';
import { forgetFailures, handleForceRetryWithBackupDomains, handleRetryWithBackupDomains } from './domains';
import { handleLoadEnd, handleLoadError, handleReloadPage, handleStartLoadRequest } from './loads';
import { handleCountryOrLangCode, handleOpenRootUrl } from './marketPage';
import { handleChangeNavigationState, handleGoToPage, watchNavigateToCurrentSref } from './navigation';

/** The page in the web view: where it goes, how it loads, and on which of the website's domains. */
export function* watchWebView() {
  yield* takeEvery(reloadPage, handleReloadPage);
  // Phones don't ask about the first page, nor about one that the shell names itself.
  yield* takeLatest([startWebViewLoadRequestAction, setWebUriAction], handleStartLoadRequest);
  yield* takeLatest(onLoadEndWebViewAction, handleLoadEnd);
  yield* takeEvery(onLoadErrorWebViewAction, handleLoadError);
  yield* takeLatest([setCountryCodeAction, setLanguageCodeAction], handleCountryOrLangCode);
  yield* takeLatest(gotoPage, handleGoToPage);
  yield* fork(watchNavigateToCurrentSref);
  yield* takeLatest(changeNavigationStateAction, handleChangeNavigationState);
  yield* takeLatest(retryWithBackupDomainsAction, handleRetryWithBackupDomains);
  yield* takeLatest(forceRetryWithBackupDomainsAction, handleForceRetryWithBackupDomains);
  yield* takeLatest(openRootUrl, handleOpenRootUrl);
  yield* takeEvery(loadedDomFromBridge, forgetFailures);
}
