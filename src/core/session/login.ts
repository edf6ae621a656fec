import { all, call, put, race, select, take } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { get, post } from '@/core/http';
import { reinitializeReducers } from '@/core/store';
import { setReferralJoinData } from '@/features/account/login/actions';
import { assignNewUser, logOut, logUserOut, setUserLoading, signUserIn } from './actions';
import type { CurrentUserRecord, LoginResult } from './records';
import { selectIsLoggedIn } from './selectors';

/** These answers ask for another step; with any other one the user is signed in. */
const isOnTheWay = ({ status }: LoginResult) =>
  status === 'username_required' || status === 'referral_suggested' || status === 'policy_agreement_required';

/**
 * Asks the server to let somebody in, and signs them in when it does. Gives back the answer, or the error when there
 * is none: the caller shows the next step or what went wrong.
 */
export function* onAuthLogin({ payload }: { payload: object }) {
  yield* put(setUserLoading(true));
  try {
    const result = yield* call(post<LoginResult>, '/api/v1/users/login', payload);
    if (!isOnTheWay(result) && result.user) {
      yield* put(signUserIn({ user: result.user, loginWith: 'email' }));
      return result;
    }
    if (result.status === 'username_required' && result.referral_code) yield* trackReferral(result.referral_code);
    yield* put(setUserLoading(false));
    return result;
  } catch (error) {
    reportError(error);
    // Only when the logout is over: it also clears the page's notices, and the caller is about to add one. Where nobody
    // was signed in, the page keeps what it shows to everybody.
    if (yield* select(selectIsLoggedIn)) yield* all([take(reinitializeReducers), put(logOut())]);
    yield* put(setUserLoading(false));
    return error as Error;
  }
}

/** The newcomer's token is good for one use: it may not be lost because nobody learns who sent them. */
function* trackReferral(referral_code: string) {
  try {
    const sender = yield* call(post<object>, '/api/v1/referral_trackings/ip', { referralCode: referral_code });
    yield* put(setReferralJoinData({ ...sender, referral_code }));
  } catch (error) {
    reportError(error);
  }
}

/** Who is signed in. Nothing when they leave before the answer comes: it must sign nobody in again. */
export function* askForUser() {
  const { user } = yield* race({ user: call(get<CurrentUserRecord>, '/api/v1/users/me'), left: take(logUserOut) });
  return user;
}

/** Loads the user anew and gives back the record, or the error: the caller goes on or says why not. */
export function* onAuthReloadUser() {
  yield* put(setUserLoading(true));
  try {
    const user = yield* askForUser();
    if (user) yield* put(assignNewUser(user));
    return user;
  } catch (error) {
    reportError(error);
    yield* put(setUserLoading(false));
    return error as Error;
  }
}
