/*
 * Sends the request that stops an order, with the list in its path chosen by the action. A refusal
 * goes to the store as stopSwapError and to the user as a notice; success changes nothing here.
 */
import { put, takeEvery } from 'typed-redux-saga';
import { failureOf, putOnce, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { stopSwap, stopSwapAmmLimit, stopSwapError } from './actions';

export function* watchSwapItem() {
  yield* takeEvery(stopSwap, stop, 'instant_orders');
  yield* takeEvery(stopSwapAmmLimit, stop, 'limit_orders');
}

/** How the order stands then is told by the live news. */
function* stop(list: string, { payload: ref }: ActionOf<typeof stopSwap>) {
  try {
    yield* putOnce(`/api/v1/${list}/${segment(ref)}/stop`, {});
  } catch (thrown) {
    const { message: error } = failureOf(thrown);
    yield* put(stopSwapError({ error }));
    noticeError(error);
  }
}
