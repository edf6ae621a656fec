/*
 * Orders a deposit from the server and puts the answer into the store. A failure becomes a notice
 * to the user, and the end of the order is announced either way.
 */
import { put, takeLeading } from 'typed-redux-saga';
import { failureOf, postOnce } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { endGeneratingFiatDeposit, generateFiatDeposit, generateSuccess, storeFiatDeposit } from './actions';
import type { FiatDeposit } from './records';

export function* watchFiatWalletDeposit() {
  // An order that comes while another is running is dropped, so a double press does not make two
  // deposits.
  yield* takeLeading(generateFiatDeposit, handleGenerateFiatDeposit);
}

function* handleGenerateFiatDeposit({ payload: { formData, callback } }: ActionOf<typeof generateFiatDeposit>) {
  try {
    const fiatDeposit = yield* postOnce<FiatDeposit>('/api/v1/fiat_deposits/', formData);
    // Stored first, so that the record is there when generateSuccess makes it the current one and
    // the callback opens its page.
    yield* put(storeFiatDeposit({ fiatDeposit }));
    yield* put(generateSuccess({ fiatDeposit }));
    callback?.(fiatDeposit.id);
  } catch (thrown) {
    const error = failureOf(thrown);
    noticeError(error.message);
  } finally {
    yield* put(endGeneratingFiatDeposit());
  }
}
