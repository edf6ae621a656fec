import type { Location, RouteMatch, RouterAction } from '@/core/location/records';
import { buildLocation } from '../router/address';

/** What every screen of a route is given. A stack presets the last four for screens that it opens by itself. */
export interface ScreenParams {
  match: RouteMatch;
  /** "root.<state>". */
  routerID: string;
  testID?: string;
  location?: Location;
  locationType?: string;
  title?: string;
  pullToRefresh?: boolean;
  hasBottomTab?: boolean;
}

/** The first part of a screen's parameters: what its page reads from the address. */
export const payloadParams = ({ type, payload, meta }: RouterAction) => ({
  match: { params: { ...payload, ...meta?.query }, routerID: type, routerState: meta },
  routerID: type,
  testID: type,
});

/** All of them, for a screen that is shown without a move to it. */
export const screenParams = (action: RouterAction): ScreenParams => ({
  ...payloadParams(action),
  location: buildLocation(action),
  locationType: action.type,
});
