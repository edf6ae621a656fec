/*
 * Wraps a stack so that its navigation object stands in the shared `NavigatorRefMap` under the
 * route's name while it is mounted, and passes it the current theme.
 */
import { useTheme } from '@react-navigation/native';
import { type ComponentType, useEffect } from 'react';
import { NavigatorRefMap } from '../refs';
import type { RouteProps } from '../screens/records';

type Theme = ReturnType<typeof useTheme>;

/** Keeps a feature stack's navigation object within reach of code outside the components. */
export function withNavigator(Stack: ComponentType<RouteProps & { theme: Theme }>) {
  return function Registered(props: RouteProps) {
    const theme = useTheme();
    const { navigation, route } = props;
    // When the name or the object changes, React clears the old entry before this writes the new
    // one. Before the first effect has run, the map holds nothing from this stack.
    useEffect(() => {
      NavigatorRefMap[route.name] = navigation;
      return () => {
        NavigatorRefMap[route.name] = null;
      };
    }, [route.name, navigation]);
    return <Stack {...props} theme={theme} />;
  };
}
