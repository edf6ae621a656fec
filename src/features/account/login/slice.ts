/*
 * Keeps two pieces of state for the way in. The login slice holds a flag for each kind of request,
 * raised by the action that starts it and lowered by the one that completes it, and the mailed
 * link being asked about. The referral slice holds who sent the newcomer, apart from those flags,
 * until a user is set.
 */
import { setCurrentUser } from '@/core/session/actions';
import { defineSlice, type RootState } from '@/core/store';
import { loginToken } from '@/navigation/deep-link/actions';
import {
  foundLoginLink,
  googleApiInitiated,
  initGoogleApi,
  loginPolicy,
  loginReferral,
  requestLogin,
  requestLoginApple,
  requestLoginAppleCompleted,
  requestLoginCompleted,
  requestLoginFacebook,
  requestLoginFacebookCompleted,
  requestLoginGoogle,
  requestLoginGoogleCompleted,
  setReferralJoinData,
} from './actions';
import type { LoginLink, ReferralJoinData } from './records';

/** Which request of the way in is running. */
interface LoginState {
  /**
   * Like the other flags, undefined until its request first starts, then true or false.
   */
  loginSubmitting?: boolean;
  loginGoogleSubmitting?: boolean;
  loginFacebookSubmitting?: boolean;
  loginAppleSubmitting?: boolean;
  googleApiInitiating?: boolean;
  referralSubmitting?: boolean;
  policyAgreementSubmitting?: boolean;
  /**
   * Set once something is known about a mailed link; the token page shows it only if its
   * login_token equals the one in the route.
   */
  link?: LoginLink;
}

export const loginSlice = defineSlice<LoginState>({
  key: 'login',
  initial: {},
  on: on => {
    on(requestLogin, state => ({ ...state, loginSubmitting: true }));
    on(loginReferral, state => ({ ...state, referralSubmitting: true }));
    on(loginPolicy, state => ({ ...state, policyAgreementSubmitting: true }));
    // One completion serves three requests: loginReferral raises referralSubmitting, and the
    // handler's closing requestLoginCompleted lowers it along with the other two flags. Whichever
    // of the three finishes first therefore clears them all.
    on(requestLoginCompleted, state => ({
      ...state,
      loginSubmitting: false,
      referralSubmitting: false,
      policyAgreementSubmitting: false,
    }));
    on(requestLoginGoogle, state => ({ ...state, loginGoogleSubmitting: true }));
    on(requestLoginGoogleCompleted, state => ({ ...state, loginGoogleSubmitting: false }));
    on(requestLoginFacebook, state => ({ ...state, loginFacebookSubmitting: true }));
    on(requestLoginFacebookCompleted, state => ({ ...state, loginFacebookSubmitting: false }));
    on(requestLoginApple, state => ({ ...state, loginAppleSubmitting: true }));
    on(requestLoginAppleCompleted, state => ({ ...state, loginAppleSubmitting: false }));
    // Trying a token, also a confirmed one, drops what was found before, so the token page goes
    // back to loading until a new answer comes.
    on(loginToken, state => ({ ...state, link: undefined }));
    on(foundLoginLink, (state, link) => ({ ...state, link }));
    on(initGoogleApi, state => ({ ...state, googleApiInitiating: true }));
    on(googleApiInitiated, state => ({ ...state, googleApiInitiating: false }));
  },
});

export const selectLoginLink = (state: RootState) => loginSlice.select(state).link;
/**
 * Turns the undefined of a request that never ran into false; the selectors below hand it on as it
 * is.
 */
export const selectIsLoginSubmitting = (state: RootState) => Boolean(loginSlice.select(state).loginSubmitting);
export const selectIsLoginGoogleSubmitting = (state: RootState) => loginSlice.select(state).loginGoogleSubmitting;
export const selectIsLoginFacebookSubmitting = (state: RootState) => loginSlice.select(state).loginFacebookSubmitting;
export const selectIsLoginAppleSubmitting = (state: RootState) => loginSlice.select(state).loginAppleSubmitting;
export const selectIsGoogleApiInitiating = (state: RootState) => loginSlice.select(state).googleApiInitiating;
export const selectIsReferralSubmitting = (state: RootState) => loginSlice.select(state).referralSubmitting;
export const selectIsPolicyAgreementSubmitting = (state: RootState) =>
  loginSlice.select(state).policyAgreementSubmitting;

/**
 * Who sent the newcomer. A failed step ends the session, but the newcomer was sent all the same: it is forgotten only
 * when somebody is signed in.
 */
export const referralJoinSlice = defineSlice<{ data?: ReferralJoinData }>({
  key: 'referralJoin',
  initial: {},
  on: on => {
    // Replaces the earlier data whole rather than merging: if the first link brought a room_id and
    // the second has none, no room_id is left.
    on(setReferralJoinData, (_, data) => ({ data }));
    // Whatever needs the sender must read it before setCurrentUser is dispatched; from then on the
    // selector gives undefined.
    on(setCurrentUser, () => ({}));
  },
});

export const selectReferralJoinData = (state: RootState) => referralJoinSlice.select(state).data;
