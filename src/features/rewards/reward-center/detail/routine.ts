/*
 * Fetches one of the user's vouchers, logs the view and puts the answer or the error message for
 * the slice. It runs until logout.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { sendEventLog } from '@/core/analytics';
import { failureOf, get, segment } from '@/core/http';
import { type ActionOf, untilLogout } from '@/core/store';
import type { ChangedVoucher } from '../../vouchers/records';
import {
  loadRewardCenterItemDetail,
  loadRewardCenterItemDetailError,
  loadRewardCenterItemDetailSuccess,
} from './actions';

export const watchRewardCenterItemDetail = untilLogout(function* () {
  // Opening another voucher cancels the wait for the one before, so a late answer cannot replace
  // the newer one.
  yield* takeLatest(loadRewardCenterItemDetail, load);
});

function* load({ payload: { voucherId } }: ActionOf<typeof loadRewardCenterItemDetail>) {
  try {
    const answer = yield* call(get<Partial<ChangedVoucher>>, `/api/v1/user/user_vouchers/${segment(voucherId)}`);
    // Logged only once an answer is there, since `voucher_id` comes from it and is not the id
    // asked for.
    sendEventLog('view_rewardscenter_detail', { voucher_id: answer.user_voucher?.voucher_id });
    yield* put(loadRewardCenterItemDetailSuccess(answer));
  } catch (caught) {
    const error = failureOf(caught).message;
    yield* put(loadRewardCenterItemDetailError({ error }));
  }
}
