/*
 * Answers the form's questions about where coins go: who has a username, whose an address is, and
 * which addresses are saved; it also saves a new one. Each saga ends in a success or an error
 * action, which is what takes the slice out of its loading states. Failures are caught here
 * because an uncaught one would end the watchers that started these sagas.
 */
import { call, put } from 'typed-redux-saga';
import { cacheFlashMessage } from '@/core/flash';
import { ApiError, failureOf, get, postOnce, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { translate } from '@/i18n';
import type { SavedAddress } from '../../saved-addresses/records';
import {
  type checkReceiverExisted,
  checkReceiverExistedError,
  checkReceiverExistedSuccess,
  type fetchSavedAddresses,
  fetchSavedAddressesError,
  fetchSavedAddressesSuccess,
  type loadCoinAccountName,
  loadCoinAccountNameError,
  loadCoinAccountNameSuccess,
  type submitSavedAddress,
  submitSavedAddressError,
  submitSavedAddressSuccess,
} from '../actions';
import type { ReceiverAnswer } from '../records';

const SAVED = '/api/v1/settings/saved_addresses';
/** The name only helps to check an address: nobody waits for it longer than this, in ms. */
const PATIENCE = 3000;

export function* findReceiver({ payload: { receiverUsername } }: ActionOf<typeof checkReceiverExisted>) {
  const query = { receiver_username: receiverUsername };
  try {
    const answer = yield* call(get<ReceiverAnswer>, '/api/v1/coin_withdrawals/check_receiver', query);
    // A username nobody has also arrives here, as an answer with null; only a failed request goes
    // to the error action.
    yield* put(checkReceiverExistedSuccess(answer));
  } catch (error) {
    yield* put(checkReceiverExistedError({ message: failureOf(error).message }));
  }
}

export function* findAccountName({ payload: { address, coinCurrency } }: ActionOf<typeof loadCoinAccountName>) {
  const query = { address, coin_currency: coinCurrency };
  type Answer = { name?: string; error?: string };
  try {
    // After 3000 ms the request fails and takes the path of any other failure, so the loading
    // state ends.
    const { name = '', error } = yield* call(get<Answer>, '/api/v1/coin_withdrawals/account_name', query, null, {
      timeout: PATIENCE,
    });
    // The server can report a problem inside a successful answer, so this is looked at before the
    // name is used.
    if (error) yield* put(loadCoinAccountNameError({ message: error }));
    else yield* put(loadCoinAccountNameSuccess({ address, name }));
  } catch (error) {
    yield* put(loadCoinAccountNameError({ message: failureOf(error, 'fetching_data_error').message }));
  }
}

export function* loadSavedAddresses({ payload: { coin_currency } }: ActionOf<typeof fetchSavedAddresses>) {
  try {
    const savedAddresses = yield* call(get<SavedAddress[]>, `${SAVED}/${segment(coin_currency)}`);
    yield* put(fetchSavedAddressesSuccess({ savedAddresses }));
  } catch (error) {
    yield* put(fetchSavedAddressesError({ message: failureOf(error, 'fetching_data_error').message }));
  }
}

/** Runs beside the withdrawal, which never waits for it. What went wrong stands on the page that comes next. */
export function* saveAddress({ payload }: ActionOf<typeof submitSavedAddress>) {
  // Declared outside the try block because the catch block chooses its text by it.
  let isWrongCode = false;
  try {
    const answer = yield* postOnce<{ success?: boolean; wrong_authy?: boolean }>(SAVED, payload);
    isWrongCode = answer.wrong_authy === true;
    // A refusal inside an answer is thrown to share the path of a failed request. The flag is set
    // before this: with "wrong_authy" true and no success, the user reads about the wrong code,
    // and in other failures the general text.
    if (!answer.success) throw new ApiError('');
    yield* put(submitSavedAddressSuccess(answer));
  } catch (error) {
    yield* put(submitSavedAddressError({ message: failureOf(error).message }));
    // Never the failure's own words: beside coins on their way, "nothing was done" makes people send them twice.
    const text = translate(isWrongCode ? 'saved_address_wrong_code' : 'saved_address_failed');
    // Cached rather than shown at once, since the form may give way to the next page meanwhile.
    cacheFlashMessage({ type: 'info', text });
  }
}
