/*
 * Follows or unfollows an order on the server and tells the outcome twice: to the caller through
 * onAnswer and to the user as a notice. Both actions share one worker, told apart by a flag. The
 * order in the event pool is switched only after the server has agreed, so a refusal leaves it as
 * it was.
 */
import { call, takeEvery } from 'typed-redux-saga';
import { failureOf, putRequest, segment } from '@/core/http';
import { handleSwapHistoryOrdersUpdate, selectSwapHistorySwapItemFromEventPool } from '@/core/market';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { followOrder, unfollowOrder } from './actions';

export function* watchFollowedOrder() {
  yield* takeEvery(followOrder, change, true);
  yield* takeEvery(unfollowOrder, change, false);
}

/**
 * takeEvery passes its extra arguments first and the action last, hence the flag in front.
 */
function* change(isFollowed: boolean, { payload: { ref, onAnswer } }: ActionOf<typeof followOrder>) {
  const [verb, done, failed] = isFollowed
    ? (['follow', 'follow_trade_success', 'follow_trade_not_success'] as const)
    : (['unfollow', 'unfollow_trade_success', 'unfollow_trade_not_success'] as const);
  try {
    yield* call(putRequest, `/api/v1/swap_orders/${segment(ref)}/${verb}`);
    onAnswer?.(true);
    switchFollowCheckbox(ref, isFollowed);
    noticeSuccess(translate(done));
  } catch (error) {
    onAnswer?.(false);
    failureOf(error); // a bug is reported; to the user it is all the same
    noticeError(translate(failed));
  }
}

/**
 * An order that the pool does not hold is passed over; one that it holds is replaced by a copy.
 */
function switchFollowCheckbox(ref: string, is_followed: boolean) {
  const order = selectSwapHistorySwapItemFromEventPool(ref);
  if (order) handleSwapHistoryOrdersUpdate({ ...order, is_followed }, true);
}
