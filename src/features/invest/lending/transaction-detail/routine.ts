import { call, put, takeLatest } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { failureOf, get, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import type { LendingTransaction } from '../records';
import { getDetails } from './actions';

export function* watchLendingTransactionDetail() {
  // Whoever has moved on to another request no longer waits for this one.
  yield* takeLatest(getDetails.request, load);
}

function* load({ payload: { ref, isQuiet } }: ActionOf<typeof getDetails.request>) {
  if (!ref) return;
  try {
    const transaction = yield* call(get<LendingTransaction>, `/api/v1/lending_requests/${segment(ref)}`);
    yield* put(getDetails.requestSuccess({ transaction }));
  } catch (error) {
    if (isQuiet) return reportError(error); // it is asked for again soon
    const { message } = failureOf(error);
    yield* put(getDetails.requestError({ error: message }));
  }
}
