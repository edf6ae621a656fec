/*
 * Orders a deposit, and finds the one that is already under way before another is ordered. Both
 * paths store the deposit first and then say which one is current. A new order is followed live
 * from then on, while a deposit found under way leads the user to its page.
 */
import { call, put } from 'typed-redux-saga';
import { failureOf, get, postOnce } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { stayedHere } from '@/core/location/stayedHere';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import {
  endGeneratingFiatDeposit,
  type fetchCurrentFiatDeposit,
  fetchCurrentFiatDepositError,
  fetchCurrentFiatDepositSuccess,
  type generateFiatDeposit,
  generateSuccess,
  storeFiatDeposit,
  subscribeFiatDepositChannel,
} from '../actions';
import { type FiatDeposit, UNFINISHED } from '../records';
import { warnOfOtherBank } from './otherBank';

export function* handleGenerateFiatDeposit({ payload }: ActionOf<typeof generateFiatDeposit>) {
  const { formData, callback, errorCallback } = payload;
  try {
    const fiatDeposit = yield* postOnce<FiatDeposit>('/api/v1/fiat_deposits/', formData);
    yield* put(storeFiatDeposit({ fiatDeposit }));
    yield* put(generateSuccess({ fiatDeposit }));
    callback?.(fiatDeposit.id);
    // A cancelled order has its id handed over but is neither followed nor compared with the
    // chosen bank.
    if (fiatDeposit.status === 'cancelled') return;
    yield* put(subscribeFiatDepositChannel({ id: fiatDeposit.id, currency: formData.currency }));
    yield* warnOfOtherBank(fiatDeposit, formData.from_bank_name);
  } catch (thrown) {
    const error = failureOf(thrown);
    noticeError(error.message);
    if (errorCallback) yield* call(errorCallback);
  } finally {
    // Runs after success, failure and the early return too, so that generating always comes to an
    // end.
    yield* put(endGeneratingFiatDeposit());
  }
}

export function* handleFetchCurrentFiatDeposit({ payload }: ActionOf<typeof fetchCurrentFiatDeposit>) {
  const { currency, callback, staysBehind = false } = payload;
  // Has to be taken before the request, since it is compared with where the user is once the
  // answer has come.
  const isStillThere = stayedHere();
  try {
    const answer = yield* call(get<FiatDeposit | null>, '/api/v1/fiat_deposits/current_fiat_deposit', { currency });
    // A deposit without this permission is treated as if there were none.
    const currentFiatDeposit = answer?.allow_create_new_deposit ? answer : null;
    yield* put(storeFiatDeposit({ fiatDeposit: currentFiatDeposit }));
    yield* put(fetchCurrentFiatDepositSuccess({ currentFiatDeposit }));
    // The callback means that nothing stands in the way of a new order. It isn't called when a
    // deposit was found, even if the user has left.
    if (!currentFiatDeposit) callback?.();
    else if (isStillThere())
      yield* put(
        stateGo({
          type: 'root.fiatDepositDetails',
          payload: { id: currentFiatDeposit.id, redirect: !staysBehind },
          query: { [UNFINISHED]: true }, // its user wanted another one
        }),
      );
  } catch (error) {
    failureOf(error); // a bug is reported; whoever has another deposit under way is told when they order
    yield* put(fetchCurrentFiatDepositError());
    callback?.();
  }
}
