import type { RouteAction } from '@/core/location/records';
import { action } from '@/core/store/action';
import type { CurrentUserRecord } from './records';

const auth = (name: string) => `vantorix/Shared/Auth/${name}`;
const currentUser = (name: string) => `vantorix/Shared/CurrentUser/${name}`;

/** Goes to the page that asked for the login. */
export const goToAfterLoginState = action(auth('GOTO_AFTER_LOGIN'));
export const authLogin = action<object>(auth('AUTH_LOGIN'));
export const authReloadUser = action(auth('AUTH_RELOAD_USER'));
export const performReloadRoutine = action(auth('PERFORM_RELOAD_ROUTINE'));
/** The server no longer knows who asks. */
export const requestUnauthorizedError = action(auth('REQUEST_UNAUTHORIZED_ERROR'));
/** Installs a new or reloaded record. */
export const assignNewUser = action<CurrentUserRecord>(auth('ASSIGN_NEW_USER'));
/** Ends the sign-in on this device; the payload may say why. */
export const logOut = action<string | undefined>(auth('LOG_OUT'));
export const reloadUser = action<{ hideLoading?: boolean; sso?: boolean } | undefined>(auth('RELOAD_USER'));
export const signUserIn = action<{ user: CurrentUserRecord; loginWith?: string }>(auth('SIGN_USER_IN'));
export const setTwilioDeviceRegistered = action<unknown>(auth('SET_TWILIO_DEVICE_REGISTERED'));
/** The page to open after the login. Where a session ended on it, it is kept for whoever had that session alone. */
export const setAfterLoginState = action<RouteAction & { leftBy?: number }>(auth('SET_AFTER_LOGIN_STATE'));
export const assignLoginSession = action<unknown>(auth('ASSIGN_LOGIN_SESSION'));

export const setCurrentUser = action<CurrentUserRecord>(currentUser('SET_CURRENT_USER'));
export const logUserOut = action(currentUser('LOG_USER_OUT'));
export const logUserIn = action(currentUser('LOG_USER_IN'));
/** Put after each completed navigation, with the route's type. */
export const stateChange = action<string>(currentUser('STATE_CHANGE'));
/** The app has started: loads the signed-in user's data anew and starts the user's channels. */
export const initUserData = action(currentUser('INIT_USER_DATA'));
export const initLoyaltyData = action(currentUser('INIT_LOYALTY_DATA'));
export const subscribeUserInfoSuccess = action(currentUser('SUBSCRIBE_USER_INFO_SUCCESS'));
export const checkUserAuthorize = action(currentUser('CHECK_USER_AUTHORIZE'));
export const setUserLoading = action<boolean>(currentUser('SET_USER_LOADING'));
export const setShowInAppReview = action<boolean>(currentUser('SET_SHOW_IN_APP_REVIEW'));
