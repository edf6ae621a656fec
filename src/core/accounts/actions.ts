import { action } from '@/core/store/action';
import type { AnyAccount, CoinAccount, DailyRemainingQuota, FiatAccount } from './records';

const type = (name: string) => `vantorix/wallet/accounts/${name}`;

/** The screen that was pulled down for it, which is told when the load is over. */
type Refreshing = { refreshingScreen?: string };
/** Which question the accounts answer, counted from the first: the answer to a later one is newer, whichever comes first. */
type Asked = { asked?: number };

/** Loads the accounts of the coins that are in use now. */
export const fetchCoinAccounts = action(type('FETCH_COIN_ACCOUNTS'));
export const fetchCoinAccount = action<{ coinCurrency: string; coinLayer?: string } & Refreshing>(
  type('FETCH_COIN_ACCOUNT'),
);
export const fetchAllCoinAccounts = action<object | undefined>(type('FETCH_ALL_COIN_ACCOUNTS'));
export const fetchAllCoinAccountsError = action<{ error: unknown }>(type('FETCH_ALL_COIN_ACCOUNTS_ERROR'));

/** Loads the account of the country's own money, where there is one. */
export const fetchFiatAccountIfApplicable = action(type('FETCH_FIAT_ACCOUNT_IF_APPLICABLE'));
export const fetchFiatAccountError = action<{ error: unknown }>(type('FETCH_FIAT_ACCOUNT_ERROR'));
export const fetchFiatAccountByCurrency = action<{ currency?: string } & Refreshing>(
  type('FETCH_FIAT_ACCOUNT_BY_CURRENCY'),
);
export const fetchAllFiatAccounts = action<Refreshing | undefined>(type('FETCH_ALL_FIAT_ACCOUNTS'));
export const fetchAllFiatAccountsSuccess = action<{ fiatAccounts: FiatAccount[] } & Asked>(
  type('FETCH_ALL_FIAT_ACCOUNTS_SUCCESS'),
);
export const fetchAllFiatAccountsError = action<{ error: unknown }>(type('FETCH_ALL_FIAT_ACCOUNTS_ERROR'));

/** An account has come from the server, whoever asked for it: every one goes this way into the store. */
export const preAssignNewAccount = action<{ account: AnyAccount } & Asked>(type('PRE_ASSIGN_NEW_ACCOUNT'));
export const assignNewAccount = action<{ account: AnyAccount } & Asked>(type('ASSIGN_NEW_ACCOUNT'));
/** The same for the whole list of a user's coins. */
export const preAssignAllNewCoinAccounts = action<{ accounts: CoinAccount[] } & Asked>(
  type('PRE_ASSIGN_ALL_NEW_COIN_ACCOUNTS'),
);
export const assignAllNewCoinAccounts = action<{ accounts: CoinAccount[] } & Asked>(
  type('ASSIGN_ALL_NEW_COIN_ACCOUNTS'),
);

/** How much of a coin the user may still send today. */
export const fetchDailyRemainingQuota = action<{ coinCurrency?: string }>(type('FETCH_DAILY_REMAINING_QUOTA'));
export const assignDailyRemainingQuota = action<{ dailyRemainingQuota: DailyRemainingQuota }>(
  type('ASSIGN_DAILY_REMAINING_QUOTA'),
);
