import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { translate } from '@/i18n';
import type { TextKey } from '@/i18n/words';
import { getDefaultStackScreenOptions } from '../defaultStackOptions';
import { HeaderBack } from '../header/HeaderBack';
import { TopTradesButton } from '../header/TopTradesButton';
import type { ScreenName } from '../names';
import type { ScreenParams } from '../screenParams';
import { RouterScreen } from '../screens/RouterScreen';
import type { RouteProps } from '../screens/records';
import { withNavigator } from './withNavigator';

type Route = RouteProps['route'];
type Options = NativeStackNavigationOptions;
type OptionsOf = (given: { route: Route }) => Options;

interface ScreenEntry extends Pick<ScreenParams, 'pullToRefresh' | 'hasBottomTab' | 'locationType'> {
  name: ScreenName;
  /** The page of the route, unless another is named. */
  component?: ComponentType<RouteProps>;
  /** Stays as it was when the screen opened. */
  title?: Title;
  /** Follows the language. */
  liveTitle?: Title;
  options?: Options | OptionsOf;
}

/** Translation key, or what puts the text together. */
type Title = TextKey | (() => string);
const textOf = (title: Title) => (typeof title === 'string' ? translate(title) : title());

interface StackEntry {
  screens: [ScreenEntry, ...ScreenEntry[]];
  /** The first of the screens, unless another is named. */
  initial?: ScreenName;
  /** The header of all screens. */
  options?: OptionsOf;
  /** Reads what the options need from the store. */
  useOptions?: () => Options;
}

/** One page is one entry of the stack: another offer lies above the first, and the same offer is gone back to. */
const pageId = ({ params }: { params?: Partial<ScreenParams> }) => params?.location?.pathname;

/** Goes back as the page in front does. A browser's header would name its own way, past the steps of that page. */
const headerLeft: Options['headerLeft'] = ({ tintColor }) => <HeaderBack tintColor={tintColor as string | undefined} />;

const headerRight: Options['headerRight'] = () => <TopTradesButton />;

/** The screens of one feature, with their headers. */
export function featureStack({ screens, initial, options = getDefaultStackScreenOptions, useOptions }: StackEntry) {
  const Stack = createNativeStackNavigator<ParamListBase>();

  function FeatureStack() {
    const common = useOptions?.();
    return (
      <Stack.Navigator
        initialRouteName={initial ?? screens[0].name}
        screenOptions={({ route }) => ({ headerLeft, headerRight, ...options({ route }), ...common })}
      >
        {screens.map(({ name, component = RouterScreen, title, liveTitle, options: own, ...params }) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component as ComponentType<object>}
            getId={pageId}
            initialParams={{ ...(title && { title: textOf(title) }), ...params }}
            options={liveTitle ? { title: textOf(liveTitle) } : own}
          />
        ))}
      </Stack.Navigator>
    );
  }
  return withNavigator(FeatureStack);
}
