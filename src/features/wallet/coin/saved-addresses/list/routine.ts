/*
 * Loads pages of saved addresses and removes single ones, telling the slice by actions how each
 * went. A removal ends as done, as a refused code or as a failure, and each of these ends
 * `deleting`.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { addFlashMessage } from '@/core/flash/actions';
import { failureOf, get, postOnce, segment } from '@/core/http';
import { reloadUser } from '@/core/session/actions';
import { type ActionOf, untilLogout } from '@/core/store';
import { translate } from '@/i18n';
import {
  deleteSavedAddress,
  deleteSavedAddressError,
  deleteSavedAddressFailedWithWrongAuthy,
  deleteSavedAddressSuccess,
  fetchNewestSavedAddresses,
  fetchSavedAddresses,
  fetchSavedAddressesError,
  fetchSavedAddressesSuccess,
  type SavedAddressesPage,
} from '../actions';

const PATH = '/api/v1/settings/saved_addresses';
type Answer = Partial<Record<'success' | 'wrong_authy', boolean>>;

export const watchSavedAddresses = untilLogout(function* () {
  // A newer request cancels the wait for an older one, so a late page can't replace the one asked
  // for last.
  yield* takeLatest(fetchSavedAddresses, load);
  // While one removal runs, others are dropped, not queued.
  yield* takeLeading(deleteSavedAddress, remove);
});

function* load({ payload: { page = 1, perPage: per_page } }: ActionOf<typeof fetchSavedAddresses>) {
  try {
    yield* put(fetchSavedAddressesSuccess(yield* call(get<SavedAddressesPage>, PATH, { page, per_page })));
  } catch (error) {
    yield* put(fetchSavedAddressesError(failureOf(error)));
  }
}

function* remove({ payload }: ActionOf<typeof deleteSavedAddress>) {
  const { id, addressName: address_name, authyCode: authy_code } = payload;
  try {
    const { success, wrong_authy } = yield* postOnce<Answer>(`${PATH}/${segment(id)}/remove`, { authy_code });
    // No flash message here: the slice keeps the refused code, and that holds the dialog open for
    // another try.
    if (wrong_authy) return yield* put(deleteSavedAddressFailedWithWrongAuthy(authy_code));
    // Lands in the catch below, so an answer with neither flag still ends `deleting` and shows a
    // message.
    if (!success) throw new Error('The server said neither yes nor no to a removal');
    yield* put(deleteSavedAddressSuccess());
    yield* put(fetchNewestSavedAddresses());
    yield* put(reloadUser({ hideLoading: true }));
    const message = translate('delete_saved_address_successfully', { address_name });
    yield* put(addFlashMessage({ type: 'info', message }));
  } catch (error) {
    const failure = failureOf(error);
    yield* put(addFlashMessage({ type: 'danger', message: failure.message }));
    yield* put(deleteSavedAddressError(failure));
    // It went somewhere else, in another tab perhaps: then it must go here too.
    if (failure.status === 404) yield* put(fetchNewestSavedAddresses());
  }
}
