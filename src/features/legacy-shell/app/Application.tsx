/*
 * Sets up the older app's store, then turns what the phone reports into actions of that store. The
 * routines are handed over first, then the kept state is restored, and `Shell` is mounted once
 * that attempt has ended, well or badly. Its effect sends the start action and joins app state,
 * links, network, back button, updates and notifications to `dispatch`, until it unmounts.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Provider, useDispatch } from 'react-redux';
import { listenFcmMessage } from '@/core/push';
import { listenAppState } from '@/platform/appState';
import { listenBackButton } from '@/platform/backButton';
import { crashReports } from '@/platform/crashReports';
import { addDeepLinkListener, removeDeepLinkListener } from '@/platform/incomingLinks';
import { listenNetworkAccess } from '@/platform/network';
import { SafeAreaProvider, SafeAreaView } from '@/platform/safeArea';
import { hideSplashScreen } from '@/platform/splash';
import { listenPendingUpdate } from '@/platform/updates';
import { watchWebViewBridge } from '../bridge';
import {
  changeAppStateActiveAction,
  changeAppStateBackgroundAction,
  changeNetworkAccess,
  gotoPage,
  initPath,
  openNotificationAction,
  setUpdateAvailabilityAction,
  startAppAction,
} from '../core/actions';
import { useMainColor } from '../core/hooks';
import { ShellNativeServices } from '../core/services';
import { LegacyShellStore, rehydrateShell } from '../core/store';
import { Header, MenuPanel, ShellLoading, TabBar, WelcomeContainer } from '../frame';
import { CodePushProgressToast } from './CodePushProgressToast';
import { WebViewBase } from './WebViewBase';
import { watchApp } from './watchApp';
import { watchWebView } from './watchWebView';

const routines = { watchApp, watchWebViewBridge, watchWebView };

/** The older app: the website over the whole screen, with what only a phone can do around it. */
export function Application() {
  const [isReady, setReady] = useState(false);
  // The empty dependency list runs this once per mount. `finally` comes after `catch`, so a failed
  // restore is reported and `isReady` still turns true; otherwise the screen would stay empty.
  useEffect(() => {
    void LegacyShellStore.addFeature({ routines });
    // What the device kept may be lost or broken: the shell starts without it.
    void rehydrateShell()
      .catch(crashReports.exception)
      .finally(() => setReady(true));
    // Not chained to the restore: until `isReady` is true, the provider below has nothing in it.
    void hideSplashScreen();
  }, []);
  return (
    <Provider store={LegacyShellStore}>
      <SafeAreaProvider>{isReady && <Shell />}</SafeAreaProvider>
    </Provider>
  );
}

/**
 * Apart from `Application` because its hooks need the store of the `Provider` above them, and
 * because its effects must wait for the restored state.
 */
function Shell() {
  const backgroundColor = useMainColor();
  usePhone();
  return (
    <SafeAreaView style={[styles.screen, { backgroundColor }]}>
      <MenuPanel>
        <Header />
        <WebViewBase />
        <TabBar />
      </MenuPanel>
      <WelcomeContainer />
      <CodePushProgressToast />
      <ShellLoading />
    </SafeAreaView>
  );
}

/** What happens on the phone becomes actions, from the start on. */
function usePhone() {
  const dispatch = useDispatch();
  useEffect(() => {
    // Sent before the listeners below are attached, so what they report comes after the start.
    dispatch(startAppAction());
    let isAway = false;
    listenFcmMessage();
    const openLink = ({ url }: { url: string }) => void dispatch(initPath(url));
    addDeepLinkListener(openLink);
    const stop = [
      listenAppState(state => {
        // Phones say "active" after each prompt and call too: only a real absence counts.
        if (state === 'background') dispatch(changeAppStateBackgroundAction());
        // Must stand before the next line, which overwrites `isAway`. For example, active,
        // inactive, active sends nothing, while background, inactive, active sends one active
        // action, since "inactive" leaves `isAway` as it was.
        if (state === 'active' && isAway) dispatch(changeAppStateActiveAction());
        if (state === 'active' || state === 'background') isAway = state === 'background';
      }),
      listenNetworkAccess(isConnected => void dispatch(changeNetworkAccess(isConnected))),
      listenBackButton(() => void dispatch(gotoPage(`back#${Date.now()}`))),
      listenPendingUpdate(() => void dispatch(setUpdateAvailabilityAction(true))),
      ShellNativeServices.listenNotificationForegroundEvent(
        notification => void dispatch(openNotificationAction(notification)),
      ),
      () => removeDeepLinkListener(openLink),
    ];
    // Each entry of `stop` ends one subscription. Links are removed by function, so `openLink` has
    // to be the same object that was added.
    return () => {
      for (const end of stop) end();
    };
  }, [dispatch]);
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
