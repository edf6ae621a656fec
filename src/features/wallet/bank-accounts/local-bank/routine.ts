/*
 * Loads the names of a country's banks and finds out whose an account is, by asking repeatedly
 * until the answer is final. The outcome of a look-up reaches the slice as a success or an error,
 * unless a newer look-up cancels it first.
 */
import { call, delay, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { selectServerEnv } from '@/core/env';
import { failureOf, get } from '@/core/http';
import type { ActionOf, RootState } from '@/core/store';
import { isTestEnv } from '@/platform/target';
import {
  loadBankAccountName,
  loadBankAccountNameError,
  loadBankAccountNameSuccess,
  loadBanks,
  loadBanksSuccess,
} from './actions';
import type { BankAccountHolder } from './records';

const MOST_ATTEMPTS = 5;

export function* watchLocalBank() {
  // Banks of several countries may load side by side, whereas a new look-up of an account ends the
  // one before it, even in the pause between two attempts.
  yield* takeEvery(loadBanks, handleLoadBanks);
  yield* takeLatest(loadBankAccountName, handleLoadBankAccountName);
}

function* handleLoadBanks({ payload: { countryCode } }: ActionOf<typeof loadBanks>) {
  try {
    const bankNames = yield* call(get<string[]>, '/api/v2/country_banks', { country_code: countryCode });
    yield* put(loadBanksSuccess({ countryCode, bankNames }));
  } catch (error) {
    reportError(error, { countryCode });
  }
}

/** The bank takes a while to answer: the exchange is asked again until it knows. */
function* handleLoadBankAccountName({ payload }: ActionOf<typeof loadBankAccountName>) {
  const { countryCode, bankName, bankAccountNumber, refetch = false } = payload;
  const account = { countryCode, bankAccountNumber };
  const query = { country_code: countryCode, bank_name: bankName, bank_account_number: bankAccountNumber };
  const isTestServer = yield* select((state: RootState) => selectServerEnv(state, 'env') === 'test');
  const options = isTestServer ? {} : { timeout: 3000 };
  try {
    // An empty answer or an unknown status means waiting and asking again. The pause follows the
    // last attempt too, so five attempts wait 5 * 2000 ms = 10 seconds in all, besides the
    // requests themselves.
    for (let attempt = 0; attempt < MOST_ATTEMPTS; attempt++) {
      // Only the first attempt may ask the bank anew; the later ones, sent with false, collect
      // what that one set going.
      const asked = { ...query, refetch: refetch && attempt === 0 };
      const result = yield* call(
        get<BankAccountHolder | undefined>,
        '/api/v1/fiat_bank_accounts',
        asked,
        undefined,
        options,
      );
      if (result?.status === 'fetched') {
        yield* put(loadBankAccountNameSuccess({ ...account, result }));
        return;
      }
      if (result?.status === 'error') {
        yield* put(loadBankAccountNameError({ ...account, error: 'status-error' }));
        return;
      }
      yield* delay(isTestEnv ? 1000 : 2000);
    }
    yield* put(loadBankAccountNameError({ ...account, error: 'too-many-attempt' }));
  } catch (error) {
    // A failed request ends the look-up at once, without using up the remaining attempts.
    yield* put(loadBankAccountNameError({ ...account, error: failureOf(error) }));
  }
}
