/*
 * Draws the chart page through PageScreen and keeps the support messenger's bubbles hidden from
 * mounting until unmounting.
 */
import { useEffect } from 'react';
import { hideBubbles, showBubbles } from '@/platform/supportMessenger';
import { PageScreen } from './PageScreen';
import type { RouteProps } from './records';

/** The large price chart. Nothing floats above it. */
export function ChartScreen({ route }: RouteProps) {
  useEffect(() => {
    hideBubbles();
    // Returned as the cleanup, not called here.
    return showBubbles;
  }, []);
  // The default routerID stands first, so one in the route's own params wins.
  return <PageScreen route={{ ...route, params: { routerID: 'root.chart', ...route.params } }} />;
}
