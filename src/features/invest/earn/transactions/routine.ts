/*
 * Loads pages of earn deposits and withdrawals on request and passes live entries on to the store.
 * Each watcher has two halves: a request whose outcome becomes a success or an error action, and a
 * news feed tied to a subscribe and an unsubscribe action. A failed request is caught and put as
 * an error action, so the watcher goes on listening.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import { followForEachPage } from '@/core/market/followForEachPage';
import type { ActionOf } from '@/core/store';
import { depositNews, withdrawalNews } from '../news';
import type { EarnDepositPage, EarnEntry, EarnWithdrawalPage } from '../records';
import {
  loadEarnDeposits,
  loadEarnDepositsError,
  loadEarnDepositsSuccess,
  loadEarnWithdrawals,
  loadEarnWithdrawalsError,
  loadEarnWithdrawalsSuccess,
  subscribeEarnDepositsUpdates,
  subscribeEarnWithdrawalsUpdates,
  unsubscribeEarnDepositsUpdates,
  unsubscribeEarnWithdrawalsUpdates,
  updateEarnDeposits,
  updateEarnWithdrawals,
} from './actions';

export function* watchEarnDeposits() {
  // A new load cancels the one still running, so a late answer for page 1 cannot overwrite page 2.
  yield* takeLatest(loadEarnDeposits, function* ({ payload }: ActionOf<typeof loadEarnDeposits>) {
    try {
      yield* put(loadEarnDepositsSuccess(yield* call(get<EarnDepositPage>, '/api/v1/earn_deposits', { ...payload })));
    } catch (error) {
      yield* put(loadEarnDepositsError({ message: failureOf(error).message }));
    }
  });
  // Reached at once, because takeLatest forks its listener and does not block.
  yield* followForEachPage(subscribeEarnDepositsUpdates, unsubscribeEarnDepositsUpdates, () =>
    depositNews.follow(tell(updateEarnDeposits)),
  );
}

export function* watchEarnWithdrawals() {
  yield* takeLatest(loadEarnWithdrawals, function* ({ payload }: ActionOf<typeof loadEarnWithdrawals>) {
    try {
      const page = yield* call(get<EarnWithdrawalPage>, '/api/v1/earn_withdrawals', { ...payload });
      yield* put(loadEarnWithdrawalsSuccess(page));
    } catch (error) {
      yield* put(loadEarnWithdrawalsError({ message: failureOf(error).message }));
    }
  });
  yield* followForEachPage(subscribeEarnWithdrawalsUpdates, unsubscribeEarnWithdrawalsUpdates, () =>
    withdrawalNews.follow(tell(updateEarnWithdrawals)),
  );
}

/**
 * Turns an update action into a saga that puts it for one entry. The withdrawal action fits the
 * deposit action's type, so both feeds share this.
 */
const tell = (update: typeof updateEarnDeposits) =>
  function* (entry: EarnEntry) {
    yield* put(update(entry));
  };
