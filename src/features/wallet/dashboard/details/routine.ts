/*
 * Loads a wallet's account and latest entries, and loads them again when the socket reports a
 * change. Requests come in as actions, and results go back as success or error actions that the
 * slice stores. The slice's history question is the shared memory: a live reload and a pulled-down
 * screen both repeat it, so it has to be set by a first history request before either can renew
 * the entries.
 */
import { call, fork, put, select, takeLatest } from 'typed-redux-saga';
import type { AnyAccount } from '@/core/accounts/records';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get } from '@/core/http';
import { selectUserId } from '@/core/session';
import { keepFollowing, subscribe } from '@/core/socket';
import { type ActionOf, untilLogout } from '@/core/store';
import type { CoinTransaction } from '../histories/transactions/records';
import {
  fetchCoinDetailData,
  fetchCoinDetailDataError,
  fetchCoinDetailDataSuccess,
  fetchCoinDetailHistoryData,
  fetchCoinDetailHistoryDataError,
  fetchCoinDetailHistoryDataSuccess,
  followWallet,
  type HistoryEntry,
  type HistoryQuestion,
  unfollowWallet,
  type Wallet,
} from './actions';
import { COIN_HISTORY_TYPES, LIMIT_COIN_HISTORY_ITEMS } from './historyTypes';
import { selectCoinHistory } from './slice';

export const watchCurrencyDetail = untilLogout(function* () {
  // The latest alone: a late answer must not show one wallet in another.
  yield* takeLatest(fetchCoinDetailData, endsRefresh(onFetchCoinDetailData));
  // Has its own takeLatest, so a new request for entries cancels an older one but leaves a running
  // account request alone.
  yield* takeLatest(fetchCoinDetailHistoryData, onFetchCoinDetailHistoryData);
  yield* fork(keepFollowing, {
    open: followWallet,
    close: unfollowWallet,
    join: hearBalances,
    catchUp: reload,
    // Follows are told apart by currency alone; currencyType has no part in it.
    refOf: ({ currency }: Wallet) => currency,
  });
});

/**
 * Listens to both events on the user's own channel and returns the function that stops both. The
 * id is read once, when the following starts.
 */
function* hearBalances() {
  const id = yield* select(selectUserId);
  const channel = `${id}:user_balance_channel_${id}`;
  const releases = [
    yield* subscribe({ channel, event: 'update', callback: reload }),
    yield* subscribe({ channel, event: 'update_coin_transaction', callback: reload }),
  ];
  return () => {
    for (const release of releases) release();
  };
}

/** All that the page shows of its wallet. */
function* reload() {
  const { question } = yield* select(selectCoinHistory);
  // Before the first history request there is no question, and so nothing to repeat.
  if (!question) return;
  // The question carries no refreshingScreen, so this doesn't ask for the entries a second time on
  // its own; the next line does that once.
  yield* put(fetchCoinDetailData(question));
  yield* put(fetchCoinDetailHistoryData(question));
}

function* onFetchCoinDetailData({ payload }: ActionOf<typeof fetchCoinDetailData>) {
  const { currency, currencyType, refreshingScreen } = payload;
  const { question } = yield* select(selectCoinHistory);
  // Whoever pulls the screen down wants all of it anew.
  if (refreshingScreen && question) yield* put(fetchCoinDetailHistoryData(question));
  try {
    const query = { coin_currency: currency, currency };
    // For vnd and 'fiat' this asks /api/v1/fiat_accounts/me with coin_currency=vnd and
    // currency=vnd.
    const account = yield* call(get<AnyAccount>, `/api/v1/${currencyType}_accounts/me`, query);
    yield* put(fetchCoinDetailDataSuccess(account));
  } catch (error) {
    // Caught here because an error that leaves a forked task would take the whole watcher down,
    // and later requests would go unanswered.
    yield* put(fetchCoinDetailDataError({ message: failureOf(error).message }));
  }
}

function* onFetchCoinDetailHistoryData({ payload }: ActionOf<typeof fetchCoinDetailHistoryData>) {
  try {
    yield* put(fetchCoinDetailHistoryDataSuccess(yield* latestEntries(payload)));
  } catch (error) {
    yield* put(fetchCoinDetailHistoryDataError({ message: failureOf(error).message }));
  }
}

/**
 * The answer names its list after the kind of wallet: coin_transactions or fiat_transactions.
 */
type Transactions = Partial<Record<`${HistoryQuestion['currencyType']}_transactions`, CoinTransaction[]>>;

function* latestEntries({
  currency,
  currencyType: type,
  historyType,
}: HistoryQuestion): Generator<unknown, HistoryEntry[]> {
  const limit = LIMIT_COIN_HISTORY_ITEMS;
  // One page of 30 entries; nothing here asks for a second.
  const query = { coin_currency: currency, fiat_currency: currency, currency, per_page: limit, page: 1, limit };
  // This address answers with a bare array, unlike the transactions below, which come wrapped in
  // an object.
  if (historyType !== COIN_HISTORY_TYPES.transaction)
    return yield* call(get<HistoryEntry[]>, `/api/v2/${type}_histories/latest_${type}_deposits_and_withdrawals`, query);
  const answer = yield* call(get<Transactions>, `/api/v1/${type}_transactions`, query);
  // An answer without the expected list counts as an empty one, not as a failure.
  return answer[`${type}_transactions`] ?? [];
}
