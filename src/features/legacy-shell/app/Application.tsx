import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Provider, useDispatch, useSelector } from 'react-redux';
import { SafeAreaProvider, SafeAreaView } from '@/platform/safeArea';
import { hideSplashScreen } from '@/platform/splash';
import { WebPage } from '@/platform/WebPage';
import { watchWebViewBridge, webViewRef } from '../bridge';
import { startAppAction } from '../core/actions';
import { APP_NAME, INJECTED_PAGE_SCRIPT } from '../core/constants';
import { useMainColor } from '../core/hooks';
import { NoInternetView } from '../core/NoInternetView';
import { selectCurrentWebViewUri } from '../core/selectors';
import { LegacyShellStore, rehydrateShell } from '../core/store';
import { watchApp } from './watchApp';
import { watchWebView } from './watchWebView';

const routines = { watchApp, watchWebViewBridge, watchWebView };

/** The older app: the website over the whole screen, with what only a phone can do around it. */
export function Application() {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    void LegacyShellStore.addFeature({ routines });
    void rehydrateShell().finally(() => setReady(true));
    void hideSplashScreen();
  }, []);
  return (
    <Provider store={LegacyShellStore}>
      <SafeAreaProvider>{isReady && <Shell />}</SafeAreaProvider>
    </Provider>
  );
}

function Shell() {
  const dispatch = useDispatch();
  const address = useSelector(selectCurrentWebViewUri);
  const backgroundColor = useMainColor();
  useEffect(() => void dispatch(startAppAction()), [dispatch]);
  return (
    <SafeAreaView style={{ flex: 1, backgroundColor }}>
      <View style={{ flex: 1 }}>
        <NoInternetView />
        {address && (
          <WebPage
            ref={webViewRef}
            address={address}
            title={APP_NAME}
            purpose="website"
            script={INJECTED_PAGE_SCRIPT}
          />
        )}
      </View>
    </SafeAreaView>
  );
}
