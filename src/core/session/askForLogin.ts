import { cacheFlashMessage } from '@/core/flash/cache';
import { stateGo } from '@/core/location/actions';
import type { RouteAction } from '@/core/location/records';
import { dispatchAction } from '@/core/store';
import { translate } from '@/i18n';
import { setAfterLoginState as putAfterLoginState } from './actions';

/** Sends a stranger to the login page, which says why. */
export function promptForLogin() {
  cacheFlashMessage({ type: 'warning', text: translate('register_or_login_to_continue') });
  dispatchAction(stateGo({ type: 'root.login' }));
}

/** The page to open after the login, for code outside components and routines. */
export const setAfterLoginState = (route: RouteAction) => void dispatchAction(putAfterLoginState(route));
