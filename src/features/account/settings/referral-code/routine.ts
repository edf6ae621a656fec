/*
 * Sends a new referral code to the server and brings the user's record up to date. The slice
 * learns of the end through the success or error action.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, mayHaveBeenDone, putRequest } from '@/core/http';
import { updateUser } from '@/core/session';
import { reloadUser } from '@/core/session/actions';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { updateReferralCode, updateReferralCodeError, updateReferralCodeSuccess } from './actions';

export const watchAccountSettingsReferralCode = untilLogout(function* () {
  yield* takeLatest(updateReferralCode, handleUpdateReferralCode);
});

function* handleUpdateReferralCode({ payload }: ActionOf<typeof updateReferralCode>) {
  const { referralCode: referral_code, successCallback } = payload;
  try {
    const answer = yield* call(putRequest<unknown>, '/api/v1/users/update_referral_code', { referral_code });
    noticeSuccess(translate('change_referral_code_success_notice'));
    // Has to precede the callback: once the typed text is dropped, the field shows the code from
    // this record.
    yield* updateUser({ referral_code });
    // Only starts the reload; the success below doesn't wait for it.
    yield* put(reloadUser({ hideLoading: true }));
    yield* put(updateReferralCodeSuccess(answer));
    successCallback?.();
  } catch (error) {
    yield* put(updateReferralCodeError(failureOf(error)));
    // An error doesn't prove that nothing changed: if the request may have been carried out, the
    // record is fetched again.
    if (mayHaveBeenDone(error)) yield* put(reloadUser({ hideLoading: true }));
  }
}
