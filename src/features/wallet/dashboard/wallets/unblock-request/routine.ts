/*
 * Posts a request and reports the outcome to the slice, as success or as an error text.
 */
import { put, takeLeading } from 'typed-redux-saga';
import { failureOf, postOnce } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { requestUnblock, requestUnblockError, requestUnblockSuccess } from './actions';

export function* watchUnblockRequest() {
  // Further requests are dropped while one is being sent, so a second press does not post twice.
  yield* takeLeading(requestUnblock, send);
}

function* send({ payload }: ActionOf<typeof requestUnblock>) {
  try {
    yield* postOnce('/api/v1/unblock_balance_requests', payload);
    yield* put(requestUnblockSuccess());
  } catch (error) {
    yield* put(requestUnblockError(failureOf(error).message));
  }
}
