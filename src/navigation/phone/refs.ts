import { createNavigationContainerRef, type NavigationProp, type ParamListBase } from '@react-navigation/native';

/** The way to the navigators from outside the components. */
export const AppNavigatorRef = createNavigationContainerRef<ParamListBase>();

/** The navigation object of each feature stack, by the name under which it stands; null once the stack has gone. */
export const NavigatorRefMap: Record<string, NavigationProp<ParamListBase> | null> = {};
