/*
 * A native stack with the tabs as its first screen, which makes them the one the app starts on,
 * and one more screen for each entry of stacks, named by its key. Headers are off at this level,
 * or the tabs would show a second one above their own.
 */
import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { MainTabNavigator } from './MainTabNavigator';
import { NavigatorName } from './names';
import { stacks } from './stacks';

const Root = createNativeStackNavigator<ParamListBase>();

/** The tabs, and above them the login and the stacks of the features. */
export const RootNavigator = () => (
  <Root.Navigator screenOptions={{ headerShown: false }}>
    <Root.Screen name={NavigatorName.MAIN_TAB_NAVIGATOR} component={MainTabNavigator} />
    {Object.entries(stacks).map(([name, Stack]) => (
      <Root.Screen key={name} name={name} component={Stack as ComponentType<object>} />
    ))}
  </Root.Navigator>
);
