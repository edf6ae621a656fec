import { stateGo } from '@/core/location/actions';
import type { RouteAction } from '@/core/location/records';
import { dispatchAction } from '@/core/store';
import { setAfterLoginState as putAfterLoginState } from './actions';

/** Sends a stranger to the login page, which says why. */
export function promptForLogin() {
  dispatchAction(stateGo({ type: 'root.login', payload: { reason: 'register_or_login_to_continue' } }));
}

/** The page to open after the login, for code outside components and routines. */
export const setAfterLoginState = (route: RouteAction) => void dispatchAction(putAfterLoginState(route));
