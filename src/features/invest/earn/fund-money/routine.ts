/*
 * Sends deposits and withdrawals to the servers and listens for news of both. A successful request
 * only gives a notice; the fund is loaded anew when news says that an entry is no longer pending.
 */
import { all, call, put, takeEvery } from 'typed-redux-saga';
import { failureOf, postOnce } from '@/core/http';
import { followForEachPage } from '@/core/market/followForEachPage';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { depositNews, withdrawalNews } from '../news';
import type { EarnEntry, FundMove } from '../records';
import {
  depositEarnFund,
  earnHoldingChanged,
  subscribeHoldings,
  unsubscribeHoldings,
  withdrawEarnFund,
} from './actions';

export function* watchEarnFundItem() {
  // With takeEvery a second order does not cancel one still under way.
  yield* takeEvery(depositEarnFund, send('/api/v1/earn_deposits', 'deposit_to_fund_success'));
  yield* takeEvery(withdrawEarnFund, send('/api/v1/earn_withdrawals', 'withdraw_from_fund_success'));
  yield* followForEachPage(subscribeHoldings, unsubscribeHoldings, function* () {
    // Both kinds of news are followed side by side.
    yield* all([call(depositNews.follow, hear), call(withdrawalNews.follow, hear)]);
  });
}

/**
 * A constant may stand below its use here, as the watcher runs only after the module has loaded.
 */
const send = (path: string, done: 'deposit_to_fund_success' | 'withdraw_from_fund_success') =>
  function* ({ payload }: { payload: FundMove }) {
    try {
      yield* postOnce(path, payload);
      noticeSuccess(translate(done));
    } catch (thrown) {
      const { message, status } = failureOf(thrown);
      noticeError(message);
      if (status === 422) yield* put(earnHoldingChanged()); // the fund may be full by now
    }
  };

function* hear({ status }: EarnEntry) {
  // A pending entry is not settled yet, so it causes no new load.
  if (status !== 'pending') yield* put(earnHoldingChanged());
}
