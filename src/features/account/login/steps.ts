import { put } from 'typed-redux-saga';
import { sendEventLog } from '@/core/analytics';
import { addFlashMessage, clearFlashMessages } from '@/core/flash/actions';
import { cacheFlashMessage } from '@/core/flash/cache';
import type { ApiError } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import type { RouteAction } from '@/core/location/records';
import { onAuthLogin } from '@/core/session/login';
import type { LoginResult } from '@/core/session/records';
import { translate } from '@/i18n';

/** Hands a step to the exchange and gives its answer; what went wrong is thrown. */
export function* takeStep(payload: object) {
  const answer = yield* onAuthLogin({ payload });
  if (answer instanceof Error) throw answer;
  return answer;
}

/**
 * Where an answer leads: to the step that is still missing, or nowhere when it brings the signed-in user. An answer
 * with neither lets nobody in, so it is a failure.
 */
export function stepAfter(answer: LoginResult): RouteAction | undefined {
  const { status, login_token, suggested_referral_code_or_username, user } = answer;
  switch (status) {
    case 'username_required':
      return { type: 'root.login_username', payload: { ...answer } };
    case 'referral_suggested':
      return { type: 'root.login_referral', payload: { login_token, suggested_referral_code_or_username } };
    case 'login_confirmation_required':
      return { type: 'root.login_token', payload: { login_token } };
    case 'policy_agreement_required':
      return { type: 'root.policy_default', payload: { login_token } };
  }
  if (!user) throw new Error(translate('other_internal_server_error'));
}

/** The last step of somebody new. */
export function* welcomeNewcomer() {
  sendEventLog('complete_register');
  yield* put(stateGo({ type: 'root.login_registration_complete' }));
}

/** An entry that was refused can be changed on its page. After any other failure the way in begins anew. */
export function* tellFailedStep({ status, message }: ApiError) {
  if (status === 422) {
    yield* put(clearFlashMessages());
    yield* put(addFlashMessage({ type: 'danger', message }));
  } else {
    cacheFlashMessage({ type: 'danger', text: message });
    yield* put(stateGo({ type: 'root.login', payload: {} }));
  }
}
