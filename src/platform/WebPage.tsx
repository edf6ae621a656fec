import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { allowedAddress } from './allowedAddress';
import { fullAddress } from './fullAddress';
import { openURL, returnToApp } from './openURL';
import { settings } from './settings';
import { APP_FAILED_LOAD, type WebPageProps } from './webPageRecord';

/** Players want to know who shows their film. */
const headers = { Referer: settings.API_URL };

const isOfTheWeb = (address: string) => /^(https?:|about:(blank|srcdoc))/i.test(address);

/** On Android, pages name another app like this: "intent://approve#Intent;scheme=mybank;package=com.mybank;end". */
const ofOtherApp = (address: string) =>
  address.replace(/^intent:([^#]*)#Intent;(?:.*;)?scheme=([^;]+);.*$/i, (_, path, scheme) => `${scheme}:${path}`);

/** A page of the web, as large as its place. */
export function WebPage({
  ref,
  address,
  html,
  title,
  purpose,
  script,
  onMessage,
  onRequest,
  onNavigate,
  onLoadStart,
  onLoad,
  onLoadEnd,
  onFail,
  userAgent,
  style,
  testID,
}: WebPageProps) {
  const view = useRef<WebView>(null);
  const canGoBack = useRef(false);
  useImperativeHandle(
    ref,
    () => ({
      inject: text => view.current?.injectJavaScript(`${text}\n;true;`),
      say(text, sites) {
        // The page itself is asked at that moment, and by nothing that a script in it could have replaced.
        const isMeant = sites.map(site => `location.origin === ${JSON.stringify(new URL(site).origin)}`).join(' || ');
        const tell = `if (window.handleMessageFromNative) handleMessageFromNative(${JSON.stringify(text)});`;
        view.current?.injectJavaScript(`if (${isMeant || false}) {\n${script ?? ''}\n${tell}\n}\n;true;`);
      },
      reload: () => view.current?.reload(),
      goBack() {
        if (canGoBack.current) view.current?.goBack();
        return canGoBack.current;
      },
    }),
    [script],
  );
  const allowed = address && allowedAddress(address);
  if (!html && !allowed) return null;
  return (
    <WebView
      ref={view}
      testID={testID}
      accessibilityLabel={title}
      style={[styles.page, style]}
      source={html ? { html } : { uri: fullAddress(allowed as string), ...(purpose === 'film' && { headers }) }}
      originWhitelist={['*']} // else the toolkit answers for all that is not of the web, and knows no bank's app
      injectedJavaScriptBeforeContentLoaded={script && `${script}\n;true;`}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)}
      onNavigationStateChange={event => {
        canGoBack.current = event.canGoBack;
        onNavigate?.(event.url);
      }}
      onLoadStart={onLoadStart}
      onLoad={onLoad}
      onLoadEnd={onLoadEnd}
      onError={({ nativeEvent }) => onFail?.(nativeEvent.description)}
      onRenderProcessGone={() => onFail?.(APP_FAILED_LOAD)}
      onContentProcessDidTerminate={() => onFail?.(APP_FAILED_LOAD)}
      userAgent={userAgent}
      renderError={() => <View style={styles.page} />} // not the toolkit's own words
      onShouldStartLoadWithRequest={({ url, ...request }) => {
        if (onRequest?.(url, request) === false) return false;
        if (isOfTheWeb(url)) return true;
        // A mail address or a link of our own leaves the page. A payment may go on in the app of the payer's bank.
        void (purpose === 'payment' ? returnToApp(ofOtherApp(url)) : openURL(url));
        return false;
      }}
      sharedCookiesEnabled
      pullToRefreshEnabled={purpose === 'website'} // iPhones only; Android's view has no such gesture
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      onOpenWindow={({ nativeEvent }) => void openURL(nativeEvent.targetUrl)}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
