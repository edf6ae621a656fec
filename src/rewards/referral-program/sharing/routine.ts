/*
 * Posts an invitation for each sendReferralEmail action, then puts the success or the error action
 * and shows a notice that tells the same outcome.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { failureOf, post } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { sendReferralEmail, sendReferralEmailError, sendReferralEmailSuccess } from './actions';

export function* watchReferralSharing() {
  // With takeEvery a second invitation does not cancel the handler of the first, so each one still
  // reports how it ended.
  yield* takeEvery(sendReferralEmail, handleSendReferralEmail);
}

function* handleSendReferralEmail({ payload: invitation }: ActionOf<typeof sendReferralEmail>) {
  try {
    const data = yield* call(post<unknown>, '/api/v1/referrals/send_email', invitation);
    yield* put(sendReferralEmailSuccess({ data }));
    noticeSuccess(translate('invitation_email_sent', { email: invitation.email }));
  } catch (error) {
    const { message } = failureOf(error);
    yield* put(sendReferralEmailError({ message }));
    noticeError(message);
  }
}
