import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { Fragment, useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { NativeAppActions } from '@/core/app-state/actions';
import { useLanguage } from '@/i18n';
import { SafeAreaProvider } from '@/platform/safeArea';
import { FlashDialog } from './FlashDialog';
import { useAppTheme } from './hooks';
import { getCurrentRoute, type NavigationState } from './navigationState';
import { RootNavigator } from './RootNavigator';
import { AppNavigatorRef } from './refs';
import { useDeviceEvents } from './useDeviceEvents';

/** The phone app: its navigators, driven by the navigation routine. */
export function PhoneRoot() {
  const dispatch = useDispatch();
  const theme = useAppTheme();
  const language = useLanguage();

  useDeviceEvents();
  const onReady = useCallback(() => void dispatch(NativeAppActions.navigationInit()), [dispatch]);
  const onStateChange = useCallback(
    (state?: NavigationState) => {
      const { name, params } = getCurrentRoute(state) ?? {};
      dispatch(NativeAppActions.changeNavigationState.request({ name, params }));
    },
    [dispatch],
  );

  return (
    <SafeAreaProvider>
      <NavigationContainer
        ref={AppNavigatorRef}
        theme={{ ...DefaultTheme, ...theme }}
        onReady={onReady}
        onStateChange={onStateChange as (state: unknown) => void}
        documentTitle={{ enabled: false }}
      >
        <Fragment key={language}>
          <RootNavigator />
          <FlashDialog />
        </Fragment>
      </NavigationContainer>
    </SafeAreaProvider>
  );
}
