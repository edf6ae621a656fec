import { put, takeEvery } from 'typed-redux-saga';
import { failureOf, postOnce, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { oncePer } from '@/core/store/oncePer';
import { storeFiatDeposit } from '../actions';
import type { FiatDeposit } from '../records';
import { resetAppendixSubmitting, submitAppendixForm, submitAppendixFormError } from './actions';

export function* watchAppendixDialog() {
  yield* takeEvery(
    submitAppendixForm,
    oncePer(({ fiatDepositId }) => fiatDepositId, submit),
  );
}

function* submit({ fiatDepositId, submitSuccess, ...proof }: ActionOf<typeof submitAppendixForm>['payload']) {
  try {
    const path = `/api/v1/fiat_deposits/${segment(fiatDepositId)}/appendix`;
    yield* put(storeFiatDeposit({ fiatDeposit: yield* postOnce<FiatDeposit>(path, proof) }));
    submitSuccess();
  } catch (error) {
    yield* put(submitAppendixFormError({ fiatDepositId, message: failureOf(error).message }));
  } finally {
    yield* put(resetAppendixSubmitting({ fiatDepositId }));
  }
}
