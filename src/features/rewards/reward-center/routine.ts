/*
 * Sends the two commands a user can give for vouchers, adding one by its code and redeeming one,
 * and reports each outcome as a store action and a notice. Both end by loading the list of the
 * current tab again, though adding does so just after success. The watchers run until logout.
 */
import { put, select, takeLeading } from 'typed-redux-saga';
import { failureOf, postOnce, segment } from '@/core/http';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { inUsdt } from '../inUsdt';
import { selectCurrentTab } from '../vouchers';
import {
  connectVoucher,
  connectVoucherError,
  connectVoucherSuccess,
  loadRewardCenterItems,
  redeemVoucher,
  redeemVoucherError,
  redeemVoucherSuccess,
  setCurrentTab,
} from '../vouchers/actions';
import type { ChangedVoucher } from '../vouchers/records';
import { scopeOf } from './scopeOf';

const path = '/api/v1/user/user_vouchers';

/**
 * With takeLeading, a command that arrives while one of its kind is still running is dropped, not
 * queued. Adding and redeeming don't block each other.
 */
export const watchVoucherCommands = untilLogout(function* () {
  yield* takeLeading(connectVoucher, connect);
  yield* takeLeading(redeemVoucher, redeem); // a second press uses nothing twice
});

/**
 * The order matters at the end: the tab is set to 0 before the reload, which reads the tab from
 * the store. The other way round, a user in tab 1 would get the ended vouchers loaded.
 */
function* connect({ payload: { code, onSuccess } }: ActionOf<typeof connectVoucher>) {
  try {
    const answer = yield* postOnce<ChangedVoucher>(path, { code });
    yield* put(connectVoucherSuccess(answer));
    onSuccess();
    noticeSuccess(translate('reward_center_added', { title: answer.user_voucher.title }));
    yield* put(setCurrentTab(0)); // the new one stands there
    yield* reload();
  } catch (caught) {
    const error = failureOf(caught).message;
    noticeError(error);
    yield* put(connectVoucherError({ error }));
  }
}

/**
 * The amount in the notice is taken from the server's answer, not from the voucher that was
 * pressed.
 */
function* redeem({ payload: { id } }: ActionOf<typeof redeemVoucher>) {
  try {
    const answer = yield* postOnce<ChangedVoucher>(`${path}/${segment(id)}/redeem`, {});
    yield* put(redeemVoucherSuccess(answer));
    noticeSuccess(translate('reward_center_brought', { amount: inUsdt(answer.user_voucher.max_cashback_usdt) }));
  } catch (caught) {
    const error = failureOf(caught).message;
    noticeError(error);
    yield* put(redeemVoucherError({ error }));
  }
  yield* reload(); // also after a refusal: it may have ended meanwhile
}

/**
 * Reads the tab when it runs, so a tab changed during the request is the one that is loaded.
 */
function* reload() {
  yield* put(loadRewardCenterItems({ scoped: scopeOf(yield* select(selectCurrentTab)) }));
}
