/*
 * Writes the chosen coin into the address and loads the user's vouchers. Both jobs follow the
 * latest request and drop an older one still running.
 */
import { put, takeLatest } from 'typed-redux-saga';
import { failureOf } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { type ActionOf, untilLogout } from '@/core/store';
import { getVouchers } from '@/features/rewards/vouchers';
import { isNativeApp } from '@/platform/target';
import {
  fetchUserVoucher,
  fetchUserVoucherDataError,
  fetchUserVoucherDataSuccess,
  updateSelectedCoin,
} from './actions';

/** Bought and sold as long as nobody chooses another. */
export const DEFAULT_SELECTED_COIN = 'usdt';

/**
 * The first takeLatest forks and returns at once, so the voucher watcher below it starts as well.
 */
export function* watchVantorixExpress() {
  yield* takeLatest(updateSelectedCoin, nameInAddress);
  yield* watchVouchers();
}

const watchVouchers = untilLogout(function* () {
  yield* takeLatest(fetchUserVoucher, loadVouchers);
});

function* nameInAddress({ payload: coin }: ActionOf<typeof updateSelectedCoin>) {
  if (isNativeApp) return;
  // An empty choice is named as usdt in the address, while the slice keeps it empty.
  yield* put(stateGo({ type: 'root.vantorixExpress.home', payload: { currency: coin || DEFAULT_SELECTED_COIN } }));
}

function* loadVouchers() {
  try {
    // The vouchers are fetched before the put, so a failed request goes straight to the catch.
    yield* put(fetchUserVoucherDataSuccess(yield* getVouchers()));
  } catch (error) {
    yield* put(fetchUserVoucherDataError({ error: failureOf(error).message }));
  }
}
