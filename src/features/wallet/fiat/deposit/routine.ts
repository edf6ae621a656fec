/*
 * Connects the deposit actions to their handlers and decides what happens when an action comes
 * again while its handler still runs. Questions give way to newer ones, while orders and
 * cancellations block repeats until they are done. Following a deposit and telling that money was
 * sent run as forks beside them.
 */
import { call, fork, put, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { failureOf, get, segment } from '@/core/http';
import { keepFollowing } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import type { UserVoucher } from '@/features/rewards/vouchers/records';
import {
  cancelFiatDeposit,
  fetchCurrentFiatDeposit,
  fetchUserVoucher,
  fetchUserVoucherError,
  fetchUserVoucherSuccess,
  generateFiatDeposit,
  subscribeFiatDepositChannel,
  suggestFiatDepositAmount,
  unsubscribeFiatDepositChannel,
  updateFiatDepositStatus,
} from './actions';
import { handleSuggestFiatDepositAmount } from './routines/amount';
import { joinFiatDeposit, refreshFiatDeposit } from './routines/following';
import { handleFetchCurrentFiatDeposit, handleGenerateFiatDeposit } from './routines/ordering';
import { handleCancelFiatDeposit, watchMoneySent } from './routines/paying';

/** A country's money on its way into the wallet, from the order to the payment. */
export function* watchFiatWalletDeposit() {
  // A newer question cancels the older one, whose callback is then never called.
  yield* takeLatest(suggestFiatDepositAmount, handleSuggestFiatDepositAmount);
  yield* takeLatest(fetchCurrentFiatDeposit, handleFetchCurrentFiatDeposit);
  // A second press during an order is ignored, not queued.
  yield* takeLeading(generateFiatDeposit, handleGenerateFiatDeposit);
  yield* fork(keepFollowing, {
    open: subscribeFiatDepositChannel,
    close: unsubscribeFiatDepositChannel,
    join: joinFiatDeposit,
    catchUp: refreshFiatDeposit,
    // Following works with string ids, so 7 becomes "7" before it reaches join and catchUp.
    refOf: ({ id }: { id: number }) => `${id}`,
  });
  yield* takeEvery(updateFiatDepositStatus, handleFiatDepositStatus);
  // Loops for good. Without the fork, the watchers below would never start.
  yield* fork(watchMoneySent);
  yield* takeLeading(cancelFiatDeposit, handleCancelFiatDeposit);
  yield* takeEvery(fetchUserVoucher, handleFetchUserVoucher);
}

function* handleFiatDepositStatus({ payload }: ActionOf<typeof updateFiatDepositStatus>) {
  // Closing ends the following of every deposit, not just one.
  if (!payload.currentFiatDeposit) yield* put(unsubscribeFiatDepositChannel());
}

function* handleFetchUserVoucher({ payload: { userVoucherId } }: ActionOf<typeof fetchUserVoucher>) {
  try {
    const path = `/api/v1/user/user_vouchers/${segment(userVoucherId)}`;
    const { user_voucher } = yield* call(get<{ user_voucher: UserVoucher }>, path);
    yield* put(fetchUserVoucherSuccess(user_voucher));
  } catch (thrown) {
    // The same words go to the toast and into the state.
    const { message: error } = failureOf(thrown);
    noticeError(error);
    yield* put(fetchUserVoucherError({ error }));
  }
}
