import { add, ammTokensGroup, fiatTokenToCurrency, isFiatToken, toLowerCase } from '@/core/amounts';
import { SERVER_ENV } from '@/core/env/globals';
import { selectUserId } from '@/core/session';
import type { RootState } from '@/core/store';
import type { AccountInfo } from './records';
import { accountManagerSlice } from './slice';
import { convertCoinAmountToBtcAmount } from './valuation';

/** All accounts of one user; nothing before the first came. */
export const selectAccountInfo = (state: RootState, userId?: number): AccountInfo | undefined =>
  userId === undefined ? undefined : accountManagerSlice.select(state).accountInfo[userId];

export const selectCoinAccount = (state: RootState, userId: number | undefined, currency: string) =>
  selectAccountInfo(state, userId)?.[currency]?.account;

/** The wallet that holds a currency: tokens ("vndk") lie in that of their money ("vnd"). */
export const walletOf = (currency: string) =>
  isFiatToken(currency) ? toLowerCase(fiatTokenToCurrency(currency)) : currency;

/** What the signed-in user has in a currency; nothing while signed out or not loaded yet. */
export const selectOwnAccount = (state: RootState, currency: string) =>
  selectCoinAccount(state, selectUserId(state), walletOf(currency));

/** How much of a coin may still be sent today; nothing while that is not known. */
export function selectDailyRemainingQuota(state: RootState, currency: string) {
  const quota = accountManagerSlice.select(state).dailyRemainingQuota;
  return quota?.coin_currency === currency ? quota : undefined;
}

/** The account of the country's own money. */
export const selectFiatCoinAccount = (state: RootState, userId?: number) =>
  selectCoinAccount(state, userId, toLowerCase(SERVER_ENV.current_currency));

/** How much of a coin a user may spend. Not known is no balance, not 0: that takes the whole list, without the coin. */
export const selectAvailableCoinBalance = (state: RootState, userId: number | undefined, currency: string) =>
  selectCoinAccount(state, userId, currency)?.available_balance ??
  (accountManagerSlice.select(state).coins.loadedAt ? 0 : undefined);

/** Everything that a user has, in BTC. What has no price counts as nothing. */
export function selectEstimatedBalanceInBtc(state: RootState, userId?: number) {
  let total = 0;
  for (const [currency, entry] of Object.entries(selectAccountInfo(state, userId) ?? {})) {
    const balance = entry?.account.balance;
    if (balance) total = add(total, convertCoinAmountToBtcAmount(balance, currency) || 0);
  }
  return total;
}

/** Some currencies have no market anywhere; of the others a price is on its way, or should be. */
const shouldHavePrice = (currency: string) =>
  Boolean(SERVER_ENV.default_exchanges?.[currency]) || ammTokensGroup().flat().includes(currency);

/** Something that the user has cannot be valued yet: a sum without it would be too small. */
export const selectIsPriceMissing = (state: RootState, userId?: number) =>
  Object.entries(selectAccountInfo(state, userId) ?? {}).some(
    ([currency, entry]) =>
      Number(entry?.account.balance) > 0 &&
      shouldHavePrice(currency) &&
      Number.isNaN(convertCoinAmountToBtcAmount(1, currency)),
  );

/**
 * What can be said of a user's balances as a whole: on their way, known by now, known from before a load that failed,
 * known in part, or not known.
 */
type BalancesState = 'loading' | 'current' | 'old' | 'partial' | 'failed';

export function selectBalancesState(state: RootState): BalancesState {
  const { coins, fiats } = accountManagerSlice.select(state);
  const lists = [coins, fiats];
  const known = lists.filter(list => list.loadedAt).length;
  if (known === lists.length) return lists.some(list => list.hasFailed) ? 'old' : 'current';
  if (lists.some(list => !list.loadedAt && !list.hasFailed)) return 'loading';
  return known > 0 ? 'partial' : 'failed';
}

/** Since when, in ms since the epoch, the oldest of the shown balances is known. */
export function selectBalancesLoadedAt(state: RootState) {
  const { coins, fiats } = accountManagerSlice.select(state);
  return Math.min(coins.loadedAt ?? 0, fiats.loadedAt ?? 0);
}
