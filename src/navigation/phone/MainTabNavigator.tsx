/*
 * Makes one bottom tab for each entry of tabs(). They all use the same TabScreen component and
 * differ by name and initial params. The library's bar is replaced by the app's own, which learns
 * the open screen from the navigator's state. The options of a screen are worked out from its
 * route: whether it is hidden behind the open one, and which header it gets.
 */
import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { ResultScreenName } from '@/features/forum/global-search/records';
import { makeRouteAction } from '../router/makeRouteAction';
import { getDefaultTabHeader } from './header/getDefaultTabHeader';
import { getOpenedTabHeader } from './header/getOpenedTabHeader';
import { getP2pTabHeader } from './header/getP2pTabHeader';
import { useIsLoggedIn, useTestingPublishedFeature } from './hooks';
import { ScreenName } from './names';
import { type ScreenParams, screenParams } from './screenParams';
import { TabScreen } from './screens/TabScreen';
import { CustomTabBar } from './tab-bar';
import { type Tab, tabs } from './tab-bar/tabs';

/**
 * Created once, outside the component: a new navigator at each render would be a new component
 * type, and React would mount all tabs afresh.
 */
const Tabs = createBottomTabNavigator<ParamListBase>();

/** The main places of the app, with the bar that leads to them. */
export function MainTabNavigator() {
  // Read here because hooks must run while the component renders; the options callback only gets
  // the values.
  const user = {
    isLoggedIn: useIsLoggedIn(),
    enabledNewHomePageMobile: useTestingPublishedFeature('new_home_page_mobile'),
  };
  // A bar of one's own has to emit tabPress itself; aimed at the open route's key, it reaches that
  // screen's listeners. Among the options the header's come last and win over the shared ones
  // above them.
  return (
    <Tabs.Navigator
      tabBar={({ state, navigation }: BottomTabBarProps) => (
        <CustomTabBar
          current={state.routeNames[state.index]}
          onPressCurrent={() =>
            navigation.emit({ type: 'tabPress', target: state.routes[state.index]?.key, canPreventDefault: true })
          }
        />
      )}
      screenOptions={({ route: { key, name, params }, navigation }) => ({
        sceneStyle: !isInFront(navigation.getState(), key) && styles.behind,
        headerTitleAlign: 'center',
        headerShadowVisible: false,
        ...headerOf(name, params, user),
      })}
    >
      {tabs().map(({ screen, to }) => (
        <Tabs.Screen
          key={screen}
          name={screen}
          component={TabScreen as ComponentType<object>}
          initialParams={{ ...screenParams(toAction(to)), pullToRefresh: true }}
        />
      ))}
    </Tabs.Navigator>
  );
}

/**
 * Goes from the special case to the general one. The wallets screen needs both a currency and an
 * action in its matched params for the opened header: with a currency alone it gets the default
 * one. Params or a match may be missing, which counts as neither being set.
 */
function headerOf(
  name: string,
  params: Partial<ScreenParams> = {},
  user: { isLoggedIn: boolean; enabledNewHomePageMobile: boolean },
) {
  if (name === ScreenName.P2P_LANDING_SCREEN) return getP2pTabHeader(user);
  const { currency, action } = params.match?.params ?? {};
  if (name === ScreenName.WALLETS_SCREEN && currency && action) return getOpenedTabHeader();
  return getDefaultTabHeader({
    ...user,
    isHomeScreen: name === ScreenName.HOME_SCREEN,
    searchResultScreen: ResultScreenName[name as ResultScreenName],
  });
}

/** Of this bar's screens: another one may lie above them all. */
const isInFront = ({ routes, index }: { routes: { key: string }[]; index: number }, key: string) =>
  routes[index]?.key === key;

/**
 * The tab calls its parameters payload, makeRouteAction expects them as toParams.
 */
const toAction = ({ type, payload }: Tab['to']) => makeRouteAction({ type, toParams: payload });

// In a browser the other tabs stay where they are, below the open one: there the keyboard would walk through them too.
const styles = StyleSheet.create({ behind: { visibility: 'hidden' } as ViewStyle });
