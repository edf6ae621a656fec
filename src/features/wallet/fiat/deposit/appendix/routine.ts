import { put, takeEvery } from 'typed-redux-saga';
import { failureOf, postOnce, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { oncePer } from '@/core/store/oncePer';
import { confirmMoneySent, storeFiatDeposit } from '../actions';
import type { FiatDeposit } from '../records';
import { resetAppendixSubmitting, submitAppendixForm, submitAppendixFormError } from './actions';

export function* watchAppendixDialog() {
  yield* takeEvery(
    submitAppendixForm,
    oncePer(({ fiatDepositId }) => fiatDepositId, submit),
  );
}

/**
 * The form opens with the press that says "I have paid". Where the line was lost just then, the exchange would go on
 * waiting for the money and cancel the deposit: it is told again.
 */
function* submit({ fiatDepositId, submitSuccess, ...proof }: ActionOf<typeof submitAppendixForm>['payload']) {
  try {
    const path = `/api/v1/fiat_deposits/${segment(fiatDepositId)}/appendix`;
    const fiatDeposit = yield* postOnce<FiatDeposit>(path, proof);
    yield* put(storeFiatDeposit({ fiatDeposit }));
    submitSuccess();
    if (fiatDeposit.status === 'ready' && !fiatDeposit.money_sent)
      yield* put(confirmMoneySent({ currentFiatDeposit: fiatDeposit, currency: proof.currency }));
  } catch (error) {
    yield* put(submitAppendixFormError({ fiatDepositId, message: failureOf(error).message }));
  } finally {
    yield* put(resetAppendixSubmitting({ fiatDepositId }));
  }
}
