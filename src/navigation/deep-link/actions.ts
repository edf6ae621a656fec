import { action } from '@/core/store/action';

/** Signs in with the one-time token of a mailed link; `confirmed` once its reader knows whose it is. */
export const loginToken = action<{ login_token: string; confirmed?: boolean }>('vantorix/account/login/LOGIN_TOKEN');
export const loginTokenError = action<unknown>('vantorix/account/login/LOGIN_TOKEN_ERROR');
/** Signs out on the server and then here. */
export const userLogout = action('vantorix/account/logout/USER_LOGOUT');

/** The logout page with this query asks whether its reader wants that: they have followed somebody's link. */
export const ASK_FIRST = { ask: 'first' };
export const asksFirst = ({ query }: { query?: Record<string, unknown> }) => query?.ask !== undefined;
