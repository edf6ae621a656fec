/*
 * Turns requests for accounts into server calls and brings the answers into the store. A single
 * account or the whole coin list is put as a preAssign action; its handler checks the owner,
 * copies the accounts to jstorage and then puts the assign action that the slice records. The
 * whole fiat list goes to the slice after the same owner check, without that copy. Account loads
 * share one counter and take their number before they ask, so that the slice can refuse an answer
 * older than what it holds.
 */
import { call, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import {
  getCurrentCoins,
  isCoinCurrency,
  isFiatToken,
  isFiatWalletTechnicallyPossible,
  toLowerCase,
} from '@/core/amounts';
import { reportError } from '@/core/analytics';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { selectServerEnv } from '@/core/env';
import { ApiError, failureOf, get } from '@/core/http';
import { takeWhenOld } from '@/core/load/takeWhenOld';
import { selectIsLoggedIn, selectUserId } from '@/core/session';
import { jstorage } from '@/core/storage';
import type { ActionOf, RootState } from '@/core/store';
import {
  assignAllNewCoinAccounts,
  assignDailyRemainingQuota,
  assignNewAccount,
  fetchAllCoinAccounts,
  fetchAllCoinAccountsError,
  fetchAllFiatAccounts,
  fetchAllFiatAccountsError,
  fetchAllFiatAccountsSuccess,
  fetchCoinAccount,
  fetchCoinAccounts,
  fetchDailyRemainingQuota,
  fetchFiatAccountByCurrency,
  fetchFiatAccountError,
  fetchFiatAccountIfApplicable,
  preAssignAllNewCoinAccounts,
  preAssignNewAccount,
} from './actions';
import { accountKey } from './currentFiatAccount';
import type { AnyAccount, CoinAccount, DailyRemainingQuota, FiatAccount } from './records';
import { walletOf } from './selectors';

export function* watchAccountManager() {
  yield* takeEvery(fetchCoinAccount, endsRefresh(handleFetchCoinAccount));
  yield* takeEvery(fetchCoinAccounts, handleFetchCoinAccounts);
  yield* takeWhenOld(fetchAllCoinAccounts, handleFetchAllCoinAccounts);
  yield* takeEvery(preAssignNewAccount, handlePreAssignNewAccount);
  yield* takeEvery(preAssignAllNewCoinAccounts, handlePreAssignAllNewCoinAccount);
  yield* takeEvery(fetchFiatAccountIfApplicable, handleFetchFiatAccountIfApplicable);
  yield* takeWhenOld(fetchAllFiatAccounts, endsRefresh(handleFetchAllFiatAccounts));
  yield* takeEvery(fetchFiatAccountByCurrency, endsRefresh(handleFetchFiatAccount));
  // A new request cancels the one still running, so a slow answer for the coin chosen before
  // cannot replace the quota of the present one.
  yield* takeLatest(fetchDailyRemainingQuota, handleFetchDailyRemainingQuota);
}

/**
 * Shared by single and list loads, since both write the same entries. If question 1 is answered
 * after question 2, withAccounts finds 2 > 1 for that currency and keeps the entry from question
 * 2.
 */
let questions = 0;
const nextQuestion = () => {
  questions += 1;
  return questions;
};

export function* handleFetchCoinAccount({ payload }: ActionOf<typeof fetchCoinAccount>) {
  const { coinCurrency, coinLayer = '' } = payload;
  try {
    // A token is asked for as its money: "vndk" becomes "vnd". loadFiatAccount takes its own
    // number, and `yield*` inside the `try` brings its failure to the `catch` below.
    if (isFiatToken(coinCurrency)) return yield* loadFiatAccount(walletOf(coinCurrency));
    const asked = nextQuestion();
    const query = { coin_currency: coinCurrency, coin_layer: coinLayer };
    const account = yield* call(get<CoinAccount>, '/api/v1/coin_accounts/me', query);
    yield* put(preAssignNewAccount({ account, asked }));
    return account;
  } catch (error) {
    reportError(error);
    return undefined;
  }
}

/**
 * Only puts the requests; watchAccountManager runs them side by side. When this ends, the accounts
 * need not be there yet.
 */
export function* handleFetchCoinAccounts() {
  // One coin can be there for several reasons.
  for (const coinCurrency of new Set(Object.values(getCurrentCoins())))
    if (isCoinCurrency(coinCurrency)) yield* put(fetchCoinAccount({ coinCurrency }));
}

/**
 * The result tells whether the server answered, not whether the accounts passed the owner check.
 */
export function* handleFetchAllCoinAccounts() {
  const asked = nextQuestion();
  try {
    const accounts = yield* call(get<CoinAccount[]>, '/api/v1/users/coin_accounts');
    yield* put(preAssignAllNewCoinAccounts({ accounts, asked }));
    return true;
  } catch (error) {
    reportError(error);
    yield* put(fetchAllCoinAccountsError({ error }));
    return false;
  }
}

/** An answer that comes after the logout, or when somebody else is signed in, belongs to nobody here. */
function* isOwn(...accounts: AnyAccount[]) {
  if (!(yield* select(selectIsLoggedIn))) return false;
  const userId = yield* select(selectUserId);
  // One foreign account rejects the whole list. An empty list passes, so a user without accounts
  // still gets a finished load, and selectAvailableCoinBalance can then say 0.
  return accounts.every(account => account.user_id === userId);
}

/** The page around the app reads the accounts there. */
function keep(account: AnyAccount) {
  // currentFiatAccount reads by the same key: "vnd" lies under "account:vnd".
  jstorage.set(accountKey(account.currency), account);
  const channel = account.type === 'fiat' ? undefined : account.coin_address_channel;
  jstorage.set(`coinAddressChannel:${account.currency}`, channel);
}

function* handlePreAssignNewAccount({ payload }: ActionOf<typeof preAssignNewAccount>) {
  // The check must come before `keep`, or another user's account would be written to jstorage.
  if (!(yield* isOwn(payload.account))) return;
  keep(payload.account);
  yield* put(assignNewAccount(payload));
}

function* handlePreAssignAllNewCoinAccount({ payload }: ActionOf<typeof preAssignAllNewCoinAccounts>) {
  if (!(yield* isOwn(...payload.accounts))) return;
  payload.accounts.forEach(keep);
  yield* put(assignAllNewCoinAccounts(payload));
}

export function* handleFetchFiatAccountIfApplicable() {
  const [deposits, country, currency] = yield* select(
    (state: RootState) =>
      [
        selectServerEnv(state, 'country_fiat_deposits'),
        selectServerEnv(state, 'current_country', ''),
        selectServerEnv(state, 'current_currency', ''),
      ] as const,
  );
  if (deposits?.[country] || isFiatWalletTechnicallyPossible()) yield* fetchFiatAccount(currency);
}

/**
 * Puts a failure into the store as `fiatAccountError`, except a 401, which is neither stored nor
 * reported.
 */
function* fetchFiatAccount(currency: string) {
  try {
    return yield* loadFiatAccount(currency);
  } catch (error) {
    if (error instanceof ApiError && error.status === 401) return undefined; // signed out meanwhile
    yield* put(fetchFiatAccountError({ error }));
    reportError(error);
    return undefined;
  }
}

/**
 * Lets errors through, because its callers treat them differently: some only report them,
 * fetchFiatAccount stores them too.
 */
function* loadFiatAccount(currency: string) {
  const asked = nextQuestion();
  const query = { currency: toLowerCase(currency) };
  const account = yield* call(get<FiatAccount>, '/api/v1/fiat_accounts/me', query);
  yield* put(preAssignNewAccount({ account, asked }));
  return account;
}

export function* handleFetchAllFiatAccounts() {
  const asked = nextQuestion();
  try {
    const answer = yield* call(get<{ fiat_accounts: FiatAccount[] }>, '/api/v1/fiat_accounts');
    // The slice sets `loadedAt` on this action, so an answer that is not the user's own does not
    // count as a load.
    if (yield* isOwn(...answer.fiat_accounts))
      yield* put(fetchAllFiatAccountsSuccess({ fiatAccounts: answer.fiat_accounts, asked }));
    return true;
  } catch (error) {
    yield* put(fetchAllFiatAccountsError({ error: failureOf(error) }));
    return false;
  }
}

function* handleFetchFiatAccount({ payload: { currency } }: ActionOf<typeof fetchFiatAccountByCurrency>) {
  try {
    if (currency) yield* loadFiatAccount(currency);
  } catch (error) {
    reportError(error); // whoever asked shows the balance that it had
  }
}

function* handleFetchDailyRemainingQuota({ payload }: ActionOf<typeof fetchDailyRemainingQuota>) {
  // Without a coin or a login nothing is asked and the last quota stays in the store;
  // selectDailyRemainingQuota gives it out only for its own coin.
  if (!payload.coinCurrency || !(yield* select(selectIsLoggedIn))) return;
  const countryCode = yield* select((state: RootState) => selectServerEnv(state, 'current_country', ''));
  try {
    const query = { coin_currency: payload.coinCurrency, countryCode };
    const dailyRemainingQuota = yield* call(get<DailyRemainingQuota>, '/api/v1/users/daily_remaining_quota', query);
    yield* put(assignDailyRemainingQuota({ dailyRemainingQuota }));
  } catch (error) {
    reportError(error); // the limit is checked again by the server
  }
}
