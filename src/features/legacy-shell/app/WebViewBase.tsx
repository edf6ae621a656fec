/*
 * Shows the page at `currentUri` and stands between it and the store. Each request of the page
 * passes `mayLoad`, each message passes `hear`, and load events become actions, whose results
 * return through the selectors as error, slow notice or spinner. Only the wait for a scanned code
 * and the mount key are kept here, as local state.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { isTestEnv } from '@/platform/target';
import { WebPage } from '@/platform/WebPage';
import type { PageRequest } from '@/platform/webPageRecord';
import { hearPage, webViewRef } from '../bridge';
import { openExternalLinkFromBridgeAction, scanQrCodeFromBridge, sendMessageToWebViewAction } from '../bridge/actions';
import {
  changeNavigationStateAction,
  onLoadEndWebViewAction,
  onLoadErrorWebViewAction,
  onLoadStartWebViewAction,
  onLoadWebViewAction,
  startWebViewLoadRequestAction,
} from '../core/actions';
import { isUrlDomainInList } from '../core/addresses';
import { textOn } from '../core/colors';
import { APP_NAME, INJECTED_PAGE_SCRIPT } from '../core/constants';
import { useCoinCurrency, useMainColor, useTexts } from '../core/hooks';
import { isFormSubmitToExternalUrl, linkIsLoadFromIframe } from '../core/loadRequests';
import { NoInternetView } from '../core/NoInternetView';
import { selectOwnDomains, selectUserAgent, selectWebViewState } from '../core/selectors';
import { overlayLoadingContainerStyle } from '../core/styles';
import { ErrorPanel, SlowNetworkPanel } from './LoadPanels';
import { QrScanner } from './QrScanner';
import { TestPanel } from './TestPanel';

/** The website, as large as the screen, with what is said of its loads. */
export function WebViewBase() {
  const dispatch = useDispatch();
  const t = useTexts();
  const { currentUri, hasError, isOverMaxNetworkTimeout, domLoaded } = useSelector(selectWebViewState);
  const userAgent = useSelector(selectUserAgent);
  const ownDomains = useSelector(selectOwnDomains);
  const coin = useCoinCurrency();
  const backgroundColor = useMainColor();
  // A new key makes React drop the `WebPage` and mount a fresh one; the test panel uses this.
  const [key, setKey] = useState(0);
  /** The call of the page that waits for a code. */
  const [scanFor, setScanFor] = useState<string>();
  // The answer is the call, a colon and the text: call "pay" and text "abc" send "pay:abc". The
  // test panel passes its call itself, because its timer still holds the function of an earlier
  // render, where `scanFor` was not yet set.
  const answerScan = (text: string, call = scanFor) => {
    if (call) dispatch(sendMessageToWebViewAction(`${call}:${text}`));
    setScanFor(undefined);
  };

  /** Our own pages load here, and what they show of others; a link to somebody else opens outside. */
  const mayLoad = (url: string, request: PageRequest = {}) => {
    const load = { url, ...request };
    // The current address counts as ours even if its domain is not in the list.
    const isOurs = url === currentUri || isUrlDomainInList(url, ownDomains);
    const isPart = linkIsLoadFromIframe(load);
    // All three must fail before a link goes outside. A plain link to another domain is opened
    // externally and gets false; a form sent to such a domain goes on, and is announced as a load
    // like our own pages.
    if (!isOurs && !isPart && !isFormSubmitToExternalUrl(load, ownDomains)) {
      dispatch(openExternalLinkFromBridgeAction(url));
      return false;
    }
    // A film in the page is no load of the page: nobody would say that it is there.
    if (!isPart) dispatch(startWebViewLoadRequestAction(url, request.canGoBack, request.canGoForward));
    return true;
  };
  // A scan request stays in this component, where setting `scanFor` opens the scanner; a later
  // request replaces the one waiting. Other messages go to the store, and when `hearPage` gives
  // nothing, nothing happens.
  const hear = (text: string, from: string) => {
    const message = hearPage(text, from, ownDomains);
    if (message?.type === scanQrCodeFromBridge.type) setScanFor(message.payload.actionWithId);
    else if (message) dispatch(message);
  };

  // An error takes the `WebPage` out of the tree, so it is mounted anew once `hasError` is
  // cleared. Without a `currentUri`, neither page nor error appears.
  return (
    <View style={[styles.screen, { backgroundColor }]} testID={`webview_${coin}`}>
      {currentUri && hasError && <ErrorPanel />}
      {currentUri && !hasError && (
        <View style={styles.page}>
          {/* The page comes over it. */}
          {!domLoaded && (
            <View style={overlayLoadingContainerStyle}>
              <ActivityIndicator size="large" color={textOn(backgroundColor)} accessibilityLabel={t('other_loading')} />
            </View>
          )}
          {isOverMaxNetworkTimeout && <SlowNetworkPanel />}
          <NoInternetView />
          <WebPage
            key={key}
            ref={webViewRef}
            testID="memo_webview"
            address={currentUri}
            title={APP_NAME}
            purpose="website"
            script={INJECTED_PAGE_SCRIPT}
            userAgent={userAgent ?? undefined}
            onRequest={mayLoad}
            onMessage={hear}
            onNavigate={url => void dispatch(changeNavigationStateAction(url))}
            onLoadStart={() => void dispatch(onLoadStartWebViewAction(null))}
            onLoad={() => void dispatch(onLoadWebViewAction(null))}
            onLoadEnd={() => void dispatch(onLoadEndWebViewAction(null))}
            onFail={reason => void dispatch(onLoadErrorWebViewAction(reason ?? 'The page cannot be reached'))}
          />
        </View>
      )}
      {isTestEnv && <TestPanel onOpenScanner={setScanFor} onScan={answerScan} onRemount={() => setKey(key + 1)} />}
      {scanFor && <QrScanner onScan={text => answerScan(text)} onClose={() => setScanFor(undefined)} />}
    </View>
  );
}

/**
 * `page` also bounds the slow notice, which is placed absolutely at its lower edge.
 */
const styles = StyleSheet.create({ screen: { flex: 1 }, page: { flex: 1 } });
