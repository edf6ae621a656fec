/*
 * Ties the actions of the sending forms to the sagas that answer them. Each line starts a watcher
 * without waiting for it, so all of them listen at once, and the kind of watcher decides what a
 * repeated action does to work still running.
 */
import { takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import {
  cancelCoinWithdrawal,
  checkReceiverExisted,
  fetchCongestedNetworks,
  fetchEstimatedCoinWithdrawalDurations,
  fetchSavedAddresses,
  goToActionConfirmation,
  loadCoinAccountName,
  recheckKycPriority,
  requestCoinGift,
  submitSavedAddress,
  submitWithdrawal,
  subscribeNetworkCongestionChanges,
} from './actions';
import { followCongestion, loadCongestion, loadDurations } from './state/networks';
import { findAccountName, findReceiver, loadSavedAddresses, saveAddress } from './state/receivers';
import { cancel, confirm, recheckUser, sendCoins, sendGift } from './state/sending';

/** Everything that the forms for sending a coin ask of the servers. */
export function* watchWithdrawalCreate() {
  // A second submit while the first still runs is dropped, so a double tap doesn't start a second
  // withdrawal.
  yield* takeLeading(submitWithdrawal, sendCoins);
  yield* takeLeading(requestCoinGift, sendGift);
  yield* takeEvery(cancelCoinWithdrawal, cancel);
  yield* takeEvery(goToActionConfirmation, confirm);
  yield* takeEvery(recheckKycPriority, recheckUser);

  yield* takeEvery(submitSavedAddress, saveAddress);
  // A newer lookup cancels the older one, so a slow answer about an earlier name can't replace the
  // current one.
  yield* takeLatest(checkReceiverExisted, findReceiver);
  yield* takeLatest(fetchSavedAddresses, loadSavedAddresses);
  yield* takeLatest(loadCoinAccountName, findAccountName);

  yield* takeLatest(fetchEstimatedCoinWithdrawalDurations, loadDurations);
  yield* takeLatest(fetchCongestedNetworks, loadCongestion);
  yield* takeLatest(subscribeNetworkCongestionChanges, followCongestion);
}
