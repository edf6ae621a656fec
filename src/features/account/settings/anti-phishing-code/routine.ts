/*
 * Sends a new anti-phishing code to the server and turns the answer into store actions and a
 * toast. One request runs at a time, and presses made meanwhile are dropped. The answer leads to
 * one of three paths: the authenticator code was wrong, the change was made, or the request
 * failed.
 */
import { put, takeLeading } from 'typed-redux-saga';
import { failureOf, postOnce } from '@/core/http';
import { reloadUser } from '@/core/session/actions';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import {
  updateAntiPhishingCode,
  updateAntiPhishingCodeError,
  updateAntiPhishingCodeFailedWithWrongAuthy,
  updateAntiPhishingCodeSuccess,
} from './actions';

type Answer = Partial<Record<'success' | 'wrong_authy', boolean>>;

export const watchAntiPhishingCode = untilLogout(function* () {
  // Each code counts once: a second press would be refused.
  yield* takeLeading(updateAntiPhishingCode, handleUpdateAntiPhishingCode);
});

function* handleUpdateAntiPhishingCode({ payload }: ActionOf<typeof updateAntiPhishingCode>) {
  const { antiPhishingCode: anti_phishing_code, authyCode: authy_code, successCallback } = payload;
  try {
    const answer = yield* postOnce<Answer>('/api/v1/anti_phishing_code/create', { anti_phishing_code, authy_code });
    // The refused code goes along so that the slice can remember it. This path returns before the
    // user reload, the toast and the callback.
    if (answer.wrong_authy) return yield* put(updateAntiPhishingCodeFailedWithWrongAuthy(authy_code));
    // An answer such as {} counts as a failure: the catch below shows the message and puts the
    // error action.
    if (!answer.success) throw new Error('The server said neither yes nor no to an anti-phishing code');
    yield* put(reloadUser({ hideLoading: true }));
    yield* put(updateAntiPhishingCodeSuccess());
    noticeSuccess(translate('change_anti_phishing_code_success_notice'));
    successCallback?.();
  } catch (error) {
    const { message } = failureOf(error);
    noticeError(message);
    yield* put(updateAntiPhishingCodeError({ message }));
  }
}
