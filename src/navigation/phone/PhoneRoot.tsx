/*
 * Mounts the phone app: the frame, the navigation container with the navigators, and the overlays
 * that lie above them. The container reports to the store, once when it is ready and then at each
 * change of its state, and is itself reachable through AppNavigatorRef. The language runs through
 * all of this: a change of it turns the screens and builds the navigators anew.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { Fragment, type ReactNode, useCallback, useEffect } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { reportError } from '@/core/analytics';
import { NativeAppActions } from '@/core/app-state/actions';
import { useLanguage } from '@/i18n';
import { restArea } from '@/platform/pressRest';
import { SafeAreaProvider, SafeAreaView } from '@/platform/safeArea';
import { isAndroid, isTestEnv } from '@/platform/target';
import { turnScreens } from '@/platform/turnScreens';
import { COLORS } from '@/ui/kit/config/colors';
import { later } from '@/ui/shared/later';
import { FlashMessageView } from '../flash';
import { aboveThePage } from '../flash/aboveThePage';
import { useAppTheme } from './hooks';
import { getCurrentRoute, type NavigationState } from './navigationState';
import { NoInternetView } from './overlays/NoInternetView';
import { RootNavigator } from './RootNavigator';
import { AppNavigatorRef } from './refs';
import { useDeviceEvents } from './useDeviceEvents';

/**
 * Neither module is a static import, so loading this one doesn't pull them in.
 */
const AppUpdateBanner = later(async () => (await import('./overlays/AppUpdateBanner')).AppUpdateBannerContainer, null);
const TestOverlay = later(async () => (await import('./overlays/TestOverlay')).TestOverlay, null);

/** The phone app: its navigators, driven by the navigation routine. */
export function PhoneRoot() {
  const dispatch = useDispatch();
  const theme = useAppTheme();
  const language = useLanguage();

  useDeviceEvents();
  // Runs on mounting and at each change of language. A failure is reported and the app goes on.
  useEffect(() => void turnScreens(language).catch(reportError), [language]);
  // Tells the store that the container can now take navigation; before this moment the ref has no
  // navigator to act on.
  const onReady = useCallback(() => void dispatch(NativeAppActions.navigationInit()), [dispatch]);
  const onStateChange = useCallback(
    (state?: NavigationState) => {
      // Without a current route both values are undefined, and the action is dispatched all the
      // same.
      const { name, params } = getCurrentRoute(state) ?? {};
      dispatch(NativeAppActions.changeNavigationState.request({ name, params }));
    },
    [dispatch],
  );

  // The language as key makes React throw away the navigators and flash messages and mount them
  // again, so no text of the old language remains; local state of the screens goes with it. What
  // follows the container is not remounted by this.
  return (
    <Frame>
      <NavigationContainer
        ref={AppNavigatorRef}
        theme={{ ...DefaultTheme, ...theme }}
        onReady={onReady}
        onStateChange={onStateChange as (state: unknown) => void}
        documentTitle={{ enabled: false }}
      >
        <Fragment key={language}>
          <RootNavigator />
          <FlashMessageView />
        </Fragment>
      </NavigationContainer>
      {aboveThePage.question}
      <NoInternetView />
      <AppUpdateBanner />
      {isTestEnv && <TestOverlay />}
    </Frame>
  );
}

/**
 * Keeps the app clear of Android's own buttons, and of the keyboard: it lies over whatever stands below it. Screens and
 * headers look after the other edges, dialogs after themselves.
 */
function Frame({ children }: { children: ReactNode }) {
  // Outside Android the list of edges is empty and no inset is added here. The overlays are
  // children too, so the padding for the keyboard lifts them along with the screens.
  return (
    <SafeAreaProvider>
      <SafeAreaView {...restArea} edges={isAndroid ? ['bottom'] : []} style={styles.frame}>
        <KeyboardAvoidingView behavior="padding" testID="above-keyboard" style={styles.fill}>
          {children}
        </KeyboardAvoidingView>
      </SafeAreaView>
    </SafeAreaProvider>
  );
}

/**
 * The white also fills the strip left free at the bottom.
 */
const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: COLORS.white }, fill: { flex: 1 } });
