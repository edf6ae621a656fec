/*
 * Passes a sign-in request of the page to the phone's own sign-in and answers with the result as
 * JSON, or with "no" when there is none.
 */
import { call } from 'typed-redux-saga';
import { crashReports } from '@/platform/crashReports';
import type { SignInCompany } from '@/platform/records';
import { CANCEL_SOCIAL_AUTH, ERROR_SOCIAL_AUTH } from '../core/events';
import { ShellNativeServices } from '../core/services';
import type { FromPage } from './actions';
import { recordOf } from './hearPage';
import { reply } from './reply';

/** Lets people sign in with another company's account: none of them allows it inside a web view. */
export function* handleSocialAuthFromBridge(message: FromPage) {
  // Declared outside the try so that the catch can log it; still null if the message itself could
  // not be read.
  let provider: string | null = null;
  try {
    const asked = recordOf<{ provider: string }>(message)?.provider;
    if (typeof asked !== 'string') return yield* reply(message, false);
    provider = asked.toUpperCase();
    const result = yield* call(ShellNativeServices.authSocial, provider as SignInCompany);
    yield* reply(message, result ? JSON.stringify(result) : false);
  } catch (failure) {
    // Only a failure that carries an `error` is told to the page, as {"error":"CANCELLED"}; others
    // become a plain "no".
    const error = (failure as { error?: string } | undefined)?.error;
    if (error !== 'CANCELLED') crashReports.exception(failure);
    ShellNativeServices.sendLogEvent(error === 'CANCELLED' ? CANCEL_SOCIAL_AUTH : ERROR_SOCIAL_AUTH, { provider });
    yield* reply(message, error ? JSON.stringify({ error }) : false);
  }
}
