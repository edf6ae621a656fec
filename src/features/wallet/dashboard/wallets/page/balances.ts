import { debounce, put, select, take, takeEvery, takeLeading } from 'typed-redux-saga';
import { fetchAllCoinAccounts, fetchAllFiatAccounts } from '@/core/accounts/actions';
import { answersMayBeOld } from '@/core/http';
import { fetchRecentExchangeRates } from '@/core/market/actions';
import { selectUserId } from '@/core/session';
import { logUserOut } from '@/core/session/actions';
import { messagesMissed, subscribe } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import { balancesMoved, followBalances, reloadBalances, unfollowBalances } from '../actions';

/** One step of a trade moves several balances: they are asked for once. In ms. */
const TOGETHER = 200;

export function* watchBalances() {
  yield* takeLeading(followBalances, follow);
  yield* debounce(TOGETHER, balancesMoved, loadAccounts);
  let askedAt = 0;
  yield* takeEvery(reloadBalances, function* (asked: ActionOf<typeof reloadBalances>) {
    // A page that makes up for missed messages asks in the same moment in which it was pulled down.
    if (!asked.payload?.refreshingScreen && Date.now() - askedAt < TOGETHER) return;
    askedAt = Date.now();
    yield* reload(asked);
  });
}

function* follow() {
  const userId = yield* select(selectUserId);
  const channel = `${userId}:user_balance_channel_${userId}`;
  const releases = [
    yield* subscribe({ channel, event: 'update', callback: moved }),
    yield* subscribe({ channel, event: 'update_coin_transaction', callback: moved }),
  ];
  // On the phone another screen with balances may open above the first: the last one that closes ends it.
  for (let screens = 1; screens > 0; ) {
    const { type } = yield* take([followBalances, unfollowBalances, logUserOut]);
    if (type === followBalances.type) screens += 1;
    else screens = type === logUserOut.type ? 0 : screens - 1;
  }
  for (const release of releases) release();
}

function* moved() {
  yield* put(balancesMoved());
}

function* loadAccounts() {
  yield* put(fetchAllCoinAccounts());
  yield* put(fetchAllFiatAccounts());
}

function* reload({ payload: { currency, refreshingScreen } = {} }: ActionOf<typeof reloadBalances>) {
  answersMayBeOld();
  yield* put(fetchRecentExchangeRates());
  yield* put(fetchAllCoinAccounts());
  // Which of the wallet's histories is open, and at which page, only its list knows.
  if (currency) yield* put(messagesMissed());
  yield* put(fetchAllFiatAccounts({ refreshingScreen }));
}
