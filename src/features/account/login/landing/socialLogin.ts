import { call, put, select } from 'typed-redux-saga';
import { reportError, sendEventLog } from '@/core/analytics';
import { selectServerEnv } from '@/core/env';
import { addFlashMessage } from '@/core/flash/actions';
import { cacheFlashMessage } from '@/core/flash/cache';
import { failureOf, post } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { goToAfterLoginState, signUserIn } from '@/core/session/actions';
import type { LoginResult } from '@/core/session/records';
import type { ActionOf, RootState } from '@/core/store';
import { translate } from '@/i18n';
import type { SignInCompany } from '@/platform/records';
import {
  type requestLoginAlternate,
  type requestLoginApple,
  requestLoginAppleCompleted,
  requestLoginAppleError,
  type requestLoginFacebook,
  requestLoginFacebookCompleted,
  requestLoginFacebookError,
  type requestLoginGoogle,
  requestLoginGoogleCompleted,
  requestLoginGoogleError,
  type SocialLoginDetails,
} from '../actions';
import { stepAfter } from '../steps';
import { socialAuth } from './socialAuth';

/** What brought the visitor here, for the people who are to be thanked for it. */
const ATTRIBUTION = [
  'wholesale',
  'ref',
  'referral_code',
  'coin_gift_ref',
  'click_id',
  'aff_id',
  'source_url',
  'original_url',
  'publisher_code',
  'utm_campaign',
];

const getServerEnvAttribution = (state: RootState) =>
  Object.fromEntries(ATTRIBUTION.map(key => [key, selectServerEnv<unknown>(state, key)]));

interface SocialLogin {
  /** What the company said about its user. */
  payload: Record<string, unknown>;
  actionPayload?: SocialLoginDetails & { loginWith?: string };
}

/** Signs in with what another company said. The caller tells of failures. */
export function* handleRequestLoginAlternate({ payload, actionPayload = {} }: SocialLogin) {
  const answer = yield* call(post<LoginResult>, '/api/v1/users/login_with_social_network', {
    ...payload,
    ...(yield* select(getServerEnvAttribution)),
    merchant_product_ref: actionPayload.merchantProdRef,
    fp_visitor_id: actionPayload.fpVisitorId,
    donate_receiver_ref: yield* select((state: RootState) => selectServerEnv<string>(state, 'donate_receiver_ref')),
  });
  const step = stepAfter(answer);
  if (step) {
    if (answer.status === 'username_required') {
      cacheFlashMessage({ type: 'info', text: translate('account_username_required') });
      sendEventLog('Require Username');
    }
    yield* put(stateGo(step));
  } else if (answer.user) {
    yield* put(signUserIn({ user: answer.user, loginWith: actionPayload.loginWith }));
    yield* put(addFlashMessage({ type: 'info', message: translate('account_logged_in') }));
    yield* put(goToAfterLoginState());
  }
}

const google = {
  failed: requestLoginGoogleError,
  completed: requestLoginGoogleCompleted,
  failedEvent: 'Login Google Error',
};
const facebook = { failed: requestLoginFacebookError, completed: requestLoginFacebookCompleted };
const apple = {
  failed: requestLoginAppleError,
  completed: requestLoginAppleCompleted,
  failedEvent: 'Login Apple Error',
};

export function* handleRequestLoginGoogle({ payload: { actionPayload } }: ActionOf<typeof requestLoginGoogle>) {
  sendEventLog('Request Login Google');
  yield* attempt(google, () => signInWith('GOOGLE', { ...actionPayload, loginWith: 'google' }));
}

export function* handleRequestLoginFacebook({ payload }: ActionOf<typeof requestLoginFacebook>) {
  sendEventLog('Request Login Facebook');
  yield* attempt(facebook, () => signInWith('FACEBOOK', { ...payload, loginWith: 'facebook' }));
}

export function* handleRequestLoginApple({ payload }: ActionOf<typeof requestLoginApple>) {
  sendEventLog('Request Login Apple');
  yield* attempt(apple, () => signInWith('APPLE', { ...payload, loginWith: 'apple' }));
}

/** The desktop app comes back from Google with the token in hand. */
export function* handleDesktopLogin({ payload }: ActionOf<typeof requestLoginAlternate>) {
  yield* attempt(google, () => handleRequestLoginAlternate({ payload }));
}

function* signInWith(company: SignInCompany, actionPayload: SocialLogin['actionPayload']) {
  yield* handleRequestLoginAlternate({ payload: yield* call(socialAuth, company, actionPayload), actionPayload });
}

/** Who goes back, or closes the company's window, knows why nothing happened. */
const hasChangedMind = (thrown: unknown) =>
  ['CANCELLED', 'popup_closed_by_user'].includes((thrown as { error?: string }).error ?? '');

interface Request {
  failed: typeof requestLoginGoogleError;
  completed: typeof requestLoginGoogleCompleted;
  failedEvent?: string;
}

/** Whatever happens, the button can be pressed again at the end, and the user knows why nobody was signed in. */
function* attempt({ failed, completed, failedEvent = '' }: Request, signIn: () => Generator) {
  try {
    yield* signIn();
  } catch (thrown) {
    if (hasChangedMind(thrown)) return;
    const error = failureOf(thrown);
    // Nobody who is kept out can tell us inside the app: a refusal is reported as well as a bug.
    if (error === thrown) reportError(error);
    const { message } = error;
    sendEventLog(failedEvent, { message });
    yield* put(addFlashMessage({ type: 'danger', message }));
    yield* put(failed({ message }));
  } finally {
    yield* put(completed());
  }
}
