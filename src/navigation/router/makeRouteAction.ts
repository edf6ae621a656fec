import { SERVER_ENV } from '@/core/env/globals';
import type { RouterAction } from '@/core/location/records';
import { routeOf } from '../routes';

interface Move {
  type: string;
  toParams?: Record<string, unknown>;
  currentParams?: Record<string, unknown>;
  toQuery?: Record<string, unknown> | null;
  currentQuery?: Record<string, unknown>;
}

/**
 * The router action of a move. Area and market of the page that is left carry over when the move names none; a state
 * that belongs to areas of its own goes to the first of them instead.
 */
export function makeRouteAction({ type, toParams = {}, currentParams = {}, toQuery }: Move): RouterAction {
  const given = Object.fromEntries(Object.entries(toParams ?? {}).filter(([, value]) => value !== undefined));
  const carried = currentParams.mode || 'home';
  const modes = routeOf(type)?.modes;
  const mode = modes && !modes.includes(String(carried)) ? modes[0] : carried;
  const country = currentParams.country ?? SERVER_ENV.current_country;
  return { type, payload: { mode, country, ...given }, meta: { query: toQuery ?? {} } };
}
