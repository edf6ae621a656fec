import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { ResultScreenName } from '@/features/forum/global-search/records';
import { makeRouteAction } from '../router/makeRouteAction';
import { getDefaultTabHeader } from './header/getDefaultTabHeader';
import { getP2pTabHeader } from './header/getP2pTabHeader';
import { useIsLoggedIn, useTestingPublishedFeature } from './hooks';
import { ScreenName } from './names';
import { screenParams } from './screenParams';
import { TabScreen } from './screens/TabScreen';
import { CustomTabBar } from './tab-bar';
import { type Tab, tabs } from './tab-bar/tabs';

const Tabs = createBottomTabNavigator<ParamListBase>();

/** The main places of the app, with the bar that leads to them. */
export function MainTabNavigator() {
  const user = {
    isLoggedIn: useIsLoggedIn(),
    enabledNewHomePageMobile: useTestingPublishedFeature('new_home_page_mobile'),
  };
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
      screenOptions={({ route: { key, name }, navigation }) => ({
        sceneStyle: !isInFront(navigation.getState(), key) && styles.behind,
        headerTitleAlign: 'center',
        headerShadowVisible: false,
        ...(name === ScreenName.P2P_LANDING_SCREEN
          ? getP2pTabHeader(user)
          : getDefaultTabHeader({
              ...user,
              isHomeScreen: name === ScreenName.HOME_SCREEN,
              searchResultScreen: ResultScreenName[name as ResultScreenName],
            })),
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

/** Of this bar's screens: another one may lie above them all. */
const isInFront = ({ routes, index }: { routes: { key: string }[]; index: number }, key: string) =>
  routes[index]?.key === key;

const toAction = ({ type, payload }: Tab['to']) => makeRouteAction({ type, toParams: payload });

// In a browser the other tabs stay where they are, below the open one: there the keyboard would walk through them too.
const styles = StyleSheet.create({ behind: { visibility: 'hidden' } as ViewStyle });
