/*
 * Sends a setting change with its code and turns the answer into one action: refused code,
 * delayed, done or failed. That action ends the waiting state of the dialog. After a success the
 * user's record is changed first and the confirmation comes last.
 */
import { put, select, takeLeading } from 'typed-redux-saga';
import { failureOf, postOnce } from '@/core/http';
import { selectCurrentUser, updateUser } from '@/core/session';
import { reloadUser } from '@/core/session/actions';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { fetchNewestSavedAddresses } from '@/features/wallet/coin/saved-addresses/actions';
import { translate } from '@/i18n';
import {
  confirmChangeSetting,
  confirmChangeSettingDelayedDisableOngoing,
  confirmChangeSettingError,
  confirmChangeSettingFailedWithWrongAuthy,
  confirmChangeSettingSuccess,
} from './actions';

/**
 * Flags may be missing, so an answer like {} is possible; it ends as an error.
 */
type Answer = Partial<Record<'success' | 'wrong_authy' | 'delayed_disable_ongoing', boolean>>;

export const watchAskOtpSettingChanges = untilLogout(function* () {
  // A second confirmation is dropped while the first is being sent, so a double press makes one
  // request.
  yield* takeLeading(confirmChangeSetting, changeSetting);
});

function* changeSetting({ payload }: ActionOf<typeof confirmChangeSetting>) {
  const { toggleValue: state, name, authyCode: authy_code } = payload;
  try {
    const answer = yield* postOnce<Answer>('/api/v1/users/toggle_setting', { state, name, authy_code });
    if (answer.wrong_authy) {
      // The code goes along so that the dialog can mark just this one as wrong: once the user
      // edits it, the message disappears.
      yield* put(confirmChangeSettingFailedWithWrongAuthy(authy_code));
      // The authenticator may have been turned off elsewhere: then no code is right.
      return yield* put(reloadUser({ hideLoading: true }));
    }
    if (answer.delayed_disable_ongoing) return yield* put(confirmChangeSettingDelayedDisableOngoing());
    // Thrown inside the try, so it ends like a failed request, and confirming doesn't stay true
    // for good.
    if (!answer.success) throw new Error(`The server said neither yes nor no to ${name}`);
    yield* noteSetting(name, state);
    noticeSuccess(translate('change_setting_success_notice'));
    yield* put(reloadUser({ hideLoading: true }));
    // Which of them take coins now depends on it.
    if (name === 'withdrawal_whitelist_enabled') yield* put(fetchNewestSavedAddresses());
    // Makes the switch drop its wanted value and show the record. Turned on from false, it would
    // jump back to false here if noteSetting had not run before.
    yield* put(confirmChangeSettingSuccess());
  } catch (error) {
    const { message } = failureOf(error);
    noticeError(message);
    yield* put(confirmChangeSettingError({ message }));
  }
}

/** The switch shows the user's record: it has to know before the dialog closes. */
function* noteSetting(name: string, state: boolean) {
  // Kept so that the other settings survive the update: { a: true } with b turned on becomes { a:
  // true, b: true }. Without a user or settings the spread adds nothing.
  const settings = (yield* select(selectCurrentUser))?.settings;
  // This one is a field of its own.
  yield* updateUser(
    name === 'withdrawal_whitelist_enabled' ? { [name]: state } : { settings: { ...settings, [name]: state } },
  );
}
