import { ScreenName } from '../names';
import { RouterScreen } from './RouterScreen';
import type { RouteProps } from './records';

/** A game is a page of the web, and known to tests as one. */
export const GameInAppScreen = ({ route, ...props }: RouteProps) => (
  <RouterScreen {...props} route={{ ...route, params: { ...route.params, testID: ScreenName.IN_APP_BROWSER } }} />
);
