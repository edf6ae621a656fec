import { selectLocation } from '@/core/location';
import type { RouteAction, RouterAction } from '@/core/location/records';
import type { RootState } from '@/core/store';
import { routeOf } from '../routes';
import { buildLocation } from './address';
import { makeRouteAction } from './makeRouteAction';

/** Far more steps than any way has: what still leads on runs in a circle. */
const MOST_STEPS = 5;

/**
 * Where a move really leads. The redirect step of a state sees the app as if its page were open, and may send the move
 * on, until a state is reached that stays.
 */
export function followRedirects(start: RouterAction, state: RootState): RouterAction {
  let action = start;
  for (let step = 0; step < MOST_STEPS; step += 1) {
    const location = { ...selectLocation(state), ...buildLocation(action) };
    const targets: RouteAction[] = [];
    routeOf(action.type)?.thunk?.(
      move => targets.push(move.payload),
      () => ({ ...state, location }),
    );
    const [to] = targets;
    if (!to) return action;
    action = makeRouteAction({
      type: to.type,
      toParams: to.payload,
      currentParams: action.payload,
      toQuery: to.query,
    });
  }
  return action;
}
