import { COLORS } from '@/ui/kit/config/colors';
import { routeOf } from '../../routes';
import { useRouteLocationFocused } from '../hooks';
import { PageScreen } from './PageScreen';
import type { RouteProps } from './records';
import { ScreenContainer } from './ScreenContainer';

/** The general screen: shows the page of any route. */
export function RouterScreen({ route }: RouteProps) {
  const { locationType, routerID } = route.params ?? {};
  useRouteLocationFocused(locationType);
  if (!routerID || !routeOf(routerID)) return <ScreenContainer style={background} />;
  return <PageScreen route={route} style={background} />;
}

const background = { backgroundColor: COLORS.violet50 };
