import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { allowedAddress } from './allowedAddress';
import { fullAddress } from './fullAddress';
import { openURL } from './openURL';
import type { WebPageProps } from './webPageRecord';

const isOfTheWeb = (address: string) => /^(https?:|about:(blank|srcdoc))/i.test(address);

/** A page of the web, as large as its place. */
export function WebPage({
  ref,
  address,
  html,
  title,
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
      source={html ? { html } : { uri: fullAddress(allowed as string) }}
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
        void openURL(url); // a mail address or a link of the app itself leaves the page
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
