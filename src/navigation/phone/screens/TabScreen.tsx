/*
 * Shows a main tab's page through PageScreen, with room left for the tab bar, and logs pulls on
 * the swap tab.
 */
import { sendEventLog } from '@/core/analytics';
import { useRouteLocationFocused } from '../hooks';
import { ScreenName } from '../names';
import { useAboveTabBar } from './layout';
import { PageScreen } from './PageScreen';
import type { RouteProps } from './records';

/** A screen of the main tabs: a page above the tab bar. */
export function TabScreen({ route }: RouteProps) {
  useRouteLocationFocused(route.params?.locationType);
  // Judged by the screen's name in the navigator, not by its routerID.
  const isSwap = route.name === ScreenName.SWAP_SCREEN;
  // Without onPull the other tabs still refresh; they just log nothing.
  return (
    <PageScreen
      route={route}
      style={useAboveTabBar()}
      onPull={isSwap ? () => sendEventLog('pull_to_refresh', { page: 'SWAP' }) : undefined}
    />
  );
}
