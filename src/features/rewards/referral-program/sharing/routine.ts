/*
 * Sends invitation mails through the server. Each request is posted, its outcome is put for the
 * slice, and a toast tells the user how it went.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { failureOf, post } from '@/core/http';
import { oncePer } from '@/core/store/oncePer';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { sendReferralEmail, sendReferralEmailError, sendReferralEmailSuccess } from './actions';

export function* watchReferralSharing() {
  yield* takeEvery(
    sendReferralEmail,
    oncePer(({ email }: Invitation) => email, handleSendReferralEmail),
  );
}

interface Invitation {
  email: string;
}

function* handleSendReferralEmail(invitation: Invitation) {
  try {
    const data = yield* call(post<unknown>, '/api/v1/referrals/send_email', invitation);
    yield* put(sendReferralEmailSuccess({ data }));
    noticeSuccess(translate('invitation_email_sent', { email: invitation.email }));
  } catch (error) {
    const { message } = failureOf(error);
    // The slice gets the message and drops the invited address, which frees the form for another
    // try.
    yield* put(sendReferralEmailError({ message }));
    noticeError(message);
  }
}
