import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { ColorPalette } from '@/core/app-state';
import { makeRouteAction } from '../router/makeRouteAction';
import { CustomTabBar } from './CustomTabBar';
import { HEADER_TITLE } from './defaultStackOptions';
import { screenParams } from './screenParams';
import { TabScreen } from './screens/TabScreen';
import { tabs } from './tabs';

const Tabs = createBottomTabNavigator<ParamListBase>();

/** The main places of the app, with the bar that leads to them. */
export function MainTabNavigator() {
  return (
    <Tabs.Navigator
      tabBar={(props: BottomTabBarProps) => <CustomTabBar current={props.state.routeNames[props.state.index]} />}
      screenOptions={{
        title: 'Vantorix',
        headerTitleAlign: 'center',
        headerTitleStyle: HEADER_TITLE,
        headerTintColor: ColorPalette.WHITE,
        headerStyle: { backgroundColor: ColorPalette.primaryDarkColor },
        headerShadowVisible: false,
      }}
    >
      {tabs().map(({ screen, to }) => (
        <Tabs.Screen
          key={screen}
          name={screen}
          component={TabScreen as ComponentType<object>}
          initialParams={{ ...screenParams(toAction(to())), pullToRefresh: true }}
        />
      ))}
    </Tabs.Navigator>
  );
}

const toAction = ({ type, payload }: ReturnType<ReturnType<typeof tabs>[number]['to']>) =>
  makeRouteAction({ type, toParams: payload });
