import { action } from '@/core/store/action';
import type { LoginLink, ReferralJoinData } from './records';

const type = (name: string) => `vantorix/account/login/${name}`;

type Failure = { message: string };
/** A login link needs a word of its reader first. */
export const foundLoginLink = action<LoginLink>(type('FOUND_LOGIN_LINK'));

/** What a sign-in with another company's account carries besides that company's token. */
export type SocialLoginDetails = { merchantProdRef?: string; fpVisitorId?: string };

/** Asks for a login link by mail. */
export const requestLogin = action<{ email: string }>(type('REQUEST_LOGIN'));
export const requestLoginCompleted = action(type('REQUEST_LOGIN_COMPLETED'));
export const requestLoginError = action<Failure>(type('REQUEST_LOGIN_ERROR'));

export const requestLoginGoogle = action<{ payload?: unknown; actionPayload: SocialLoginDetails }>(
  type('REQUEST_LOGIN_GOOGLE'),
);
export const requestLoginGoogleCompleted = action(type('REQUEST_LOGIN_GOOGLE_COMPLETED'));
export const requestLoginGoogleError = action<Failure>(type('REQUEST_LOGIN_GOOGLE_ERROR'));

export const requestLoginFacebook = action<SocialLoginDetails>(type('REQUEST_LOGIN_FACEBOOK'));
export const requestLoginFacebookCompleted = action(type('REQUEST_LOGIN_FACEBOOK_COMPLETED'));
export const requestLoginFacebookError = action<Failure>(type('REQUEST_LOGIN_FACEBOOK_ERROR'));

export const requestLoginApple = action<SocialLoginDetails>(type('REQUEST_LOGIN_APPLE'));
export const requestLoginAppleCompleted = action(type('REQUEST_LOGIN_APPLE_COMPLETED'));
export const requestLoginAppleError = action<Failure>(type('REQUEST_LOGIN_APPLE_ERROR'));

/** Signs in with the token that Google handed to the desktop app. */
export const requestLoginAlternate = action<{ google_token: string }>(type('REQUEST_LOGIN_ALTERNATE'));

/** Makes ready what a Google sign-in needs; the button waits for it. */
export const initGoogleApi = action(type('INIT_GOOGLE_API'));
export const googleApiInitiated = action(type('GOOGLE_API_INITIATED'));

/** The one-time token of the step before, and how this device names itself. */
type StepToken = { login_token: string; device_identifier?: string };

export const loginUserName = action<
  StepToken & { username: string; referrer_username?: string; policy_agreement: boolean }
>(type('LOGIN_USERNAME'));
export const loginUserNameSuccess = action(type('LOGIN_USERNAME_SUCCESS'));
export const loginUserNameError = action<Failure>(type('LOGIN_USERNAME_ERROR'));

export const loginReferral = action<StepToken & { new_referral_code_or_username: string; policy_agreement: true }>(
  type('LOGIN_REFERRAL'),
);
export const loginReferralError = action<Failure>(type('LOGIN_REFERRAL_ERROR'));

export const loginPolicy = action<StepToken & { policy_agreement: true }>(type('LOGIN_POLICY'));
export const loginPolicyError = action<Failure>(type('LOGIN_POLICY_ERROR'));

/** Somebody followed a referral link. */
export const fetchReferralInfo = action<{
  referral_code: string;
  coin_gift_ref?: string;
  params?: Record<string, unknown>;
}>('vantorix/account/login-referral-join/FETCH_REFERRAL_INFO');

export const setReferralJoinData = action<ReferralJoinData>(type('SET_REFERRAL_JOIN_DATA'));
