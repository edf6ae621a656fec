/*
 * Carries out the removal of a number. The code comes with the action, is posted, and the run ends
 * in one of three outcomes for the slice: wrong code, success, or an error with its message.
 */
import { put, takeLeading } from 'typed-redux-saga';
import { ApiError, failureOf, postOnce } from '@/core/http';
import { reloadUser } from '@/core/session/actions';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { resetPhoneVerifyWizardState } from '../phone/actions';
import {
  confirmRemovePhoneNumber,
  confirmRemovePhoneNumberError,
  confirmRemovePhoneNumberFailedWithWrongAuthy,
  confirmRemovePhoneNumberSuccess,
} from './actions';

export function* watchPhoneRemove() {
  // While one removal runs, further requests are dropped, so a second press can't send the code
  // again.
  yield* takeLeading(confirmRemovePhoneNumber, removeNumber);
}

/** A code is good once: if the answer gets lost, the servers are asked what came of it. */
function* removeNumber({ payload: authy_code }: ActionOf<typeof confirmRemovePhoneNumber>) {
  try {
    const answer = yield* postOnce<{ success?: boolean; wrong_authy?: boolean }>('/api/v1/phone_numbers/remove', {
      authy_code,
    });
    // Looked at before success, or a wrong code would end up as a general error. The code goes
    // back with the action, as the form compares it with what is typed.
    if (answer.wrong_authy) {
      yield* put(confirmRemovePhoneNumberFailedWithWrongAuthy(authy_code));
      return;
    }
    // An answer with neither flag counts as a failure and goes to the catch below.
    if (!answer.success) throw new ApiError('');
    yield* put(confirmRemovePhoneNumberSuccess());
    // Before the user is reloaded, so that the invitation doesn't ask for a code of an earlier
    // verification.
    yield* put(resetPhoneVerifyWizardState());
    yield* put(reloadUser({ hideLoading: true }));
    noticeSuccess(translate('phone_removed'));
  } catch (error) {
    const { message } = failureOf(error);
    noticeError(message);
    yield* put(confirmRemovePhoneNumberError({ message }));
  }
}
