import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { allowedAddress } from './allowedAddress';
import { fullAddress } from './fullAddress';
import { openURL, returnToApp } from './openURL';
import { settings } from './settings';
import type { WebPageProps } from './webPageRecord';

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
  onLoad,
  onFail,
  style,
  testID,
}: WebPageProps) {
  const view = useRef<WebView>(null);
  const canGoBack = useRef(false);
  useImperativeHandle(
    ref,
    () => ({
      inject: text => view.current?.injectJavaScript(`${text}\n;true;`),
      goBack() {
        if (canGoBack.current) view.current?.goBack();
        return canGoBack.current;
      },
    }),
    [],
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
      onLoad={onLoad}
      onError={onFail}
      renderError={() => <View style={styles.page} />} // not the toolkit's own words
      onShouldStartLoadWithRequest={({ url }) => {
        if (onRequest?.(url) === false) return false;
        if (isOfTheWeb(url)) return true;
        // A mail address or a link of our own leaves the page. A payment may go on in the app of the payer's bank.
        void (purpose === 'payment' ? returnToApp(ofOtherApp(url)) : openURL(url));
        return false;
      }}
      sharedCookiesEnabled
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      onOpenWindow={({ nativeEvent }) => void openURL(nativeEvent.targetUrl)}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
