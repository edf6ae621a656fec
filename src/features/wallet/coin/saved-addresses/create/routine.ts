/*
 * Sends a new address to the server and turns the answer into actions. There are four outcomes:
 * saved, wrong code, saved before, and any other failure; each ends in an action that puts
 * `loading` in the slice back to false.
 */
import { put, takeLeading } from 'typed-redux-saga';
import { addFlashMessage } from '@/core/flash/actions';
import { failureOf, postOnce } from '@/core/http';
import { reloadUser } from '@/core/session/actions';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError } from '@/core/toast';
import { translate } from '@/i18n';
import {
  fetchNewestSavedAddresses,
  saveSaveAdddressInUse,
  submitSavedAddress,
  submitSavedAddressError,
  submitSavedAddressFailedWithWrongAuthy,
  submitSavedAddressSuccess,
} from '../actions';
import { ADDRESS_IN_USE } from '../records';

type Answer = Partial<Record<'success' | 'wrong_authy', boolean>>;

export const watchSavedAddress = untilLogout(function* () {
  // While one address is being saved, further submits are dropped, so a double press doesn't send
  // it twice.
  yield* takeLeading(submitSavedAddress, save);
});

function* save({ payload }: ActionOf<typeof submitSavedAddress>) {
  try {
    const { success, wrong_authy } = yield* postOnce<Answer>('/api/v1/settings/saved_addresses', payload);
    // A wrong code arrives as a normal answer, not as a failure. The code travels in the action so
    // that the form can tell whether it is still the one entered.
    if (wrong_authy) return yield* put(submitSavedAddressFailedWithWrongAuthy(payload.authy_code));
    // Thrown into the `catch` below, so an unclear answer ends like any other failure and doesn't
    // leave the form loading.
    if (!success) throw new Error('The server said neither yes nor no to an address');
    yield* put(submitSavedAddressSuccess());
    yield* put(fetchNewestSavedAddresses());
    yield* put(reloadUser({ hideLoading: true }));
    yield* put(addFlashMessage({ type: 'success', message: translate('create_saved_address_successfully') }));
  } catch (failure) {
    const { message: error, error_code } = failureOf(failure);
    if (error_code === ADDRESS_IN_USE) {
      // Told beside the address; whoever looks for it in the list finds it, also if another device saved it.
      yield* put(saveSaveAdddressInUse({ error, coin_address: payload.coin_address }));
      return yield* put(fetchNewestSavedAddresses());
    }
    noticeError(error);
    yield* put(submitSavedAddressError({ error }));
  }
}
