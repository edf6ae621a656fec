import type { ReactNode } from 'react';
import { colorValue } from '@/ui/base/palette';
import { routeOf } from '../../routes';
import { useRouteLocationFocused } from '../hooks';
import { CustomP2PTabBar, CustomTabBar } from '../tab-bar';
import { useAboveTabBar } from './layout';
import { PageScreen } from './PageScreen';
import type { RouteProps } from './records';
import { ScreenContainer } from './ScreenContainer';

interface Props extends RouteProps {
  /** Lies over the lower edge of the screen. */
  bar?: ReactNode;
}

/** The general screen: shows the page of any route. */
export function RouterScreen({ route, bar = route.params?.hasBottomTab && <CustomTabBar /> }: Props) {
  const aboveTabBar = useAboveTabBar();
  const { locationType, routerID } = route.params ?? {};
  useRouteLocationFocused(locationType);
  const page = routerID ? routeOf(routerID) : undefined;
  if (!page) return <ScreenContainer />;
  const ground = { backgroundColor: colorValue(page.data?.backgroundColor ?? 'gray50') };
  return (
    <>
      <PageScreen route={route} style={[ground, Boolean(bar) && aboveTabBar]} />
      {bar}
    </>
  );
}

/** The same in the area of people who trade with each other, which has a bar of its own. */
export const P2pScreen = (props: RouteProps) => (
  <RouterScreen {...props} bar={<CustomP2PTabBar current={props.route.params?.routerID} />} />
);
