import { defineSlice } from '@/core/store';
import {
  assignAllNewCoinAccounts,
  assignDailyRemainingQuota,
  assignNewAccount,
  fetchAllCoinAccounts,
  fetchAllCoinAccountsError,
  fetchAllFiatAccounts,
  fetchAllFiatAccountsError,
  fetchAllFiatAccountsSuccess,
  fetchFiatAccountError,
} from './actions';
import type { AnyAccount, DailyRemainingQuota } from './records';

type Entry = { account: AnyAccount; asked?: number };

/** How the loads of a whole list of accounts went. Before the first one ended it is empty. */
interface ListLoad {
  /** In ms since the epoch. */
  loadedAt?: number;
  /** What is there is from `loadedAt`; the last load brought nothing newer. */
  hasFailed?: boolean;
}

interface AccountManagerState {
  /** By user id, then by currency. */
  accountInfo: Record<number, Record<string, Entry | undefined> | undefined>;
  coins: ListLoad;
  fiats: ListLoad;
  dailyRemainingQuota?: DailyRemainingQuota;
  fiatAccountError?: unknown;
}

const withAccounts = (
  { accountInfo }: AccountManagerState,
  accounts: AnyAccount[],
  asked?: number,
): Pick<AccountManagerState, 'accountInfo'> => {
  const next = { ...accountInfo };
  for (const account of accounts) {
    const own = next[account.user_id] ?? {};
    const known = own[account.currency]?.asked;
    if (known !== undefined && asked !== undefined && known > asked) continue;
    next[account.user_id] = { ...own, [account.currency]: { account, asked } };
  }
  return { accountInfo: next };
};

/** A first load that failed is on its way again; a later one changes nothing until it ends. */
const askedAgain = (load: ListLoad) => (load.loadedAt ? load : {});
const loaded = (): ListLoad => ({ loadedAt: Date.now() });

export const accountManagerSlice = defineSlice<AccountManagerState>({
  key: 'accountManager',
  initial: { accountInfo: {}, coins: {}, fiats: {} },
  on: on => {
    on(assignNewAccount, (state, { account, asked }) => ({ ...state, ...withAccounts(state, [account], asked) }));

    on(fetchAllCoinAccounts, state => ({ ...state, coins: askedAgain(state.coins) }));
    on(assignAllNewCoinAccounts, (state, { accounts, asked }) => ({
      ...state,
      ...withAccounts(state, accounts, asked),
      coins: loaded(),
    }));
    on(fetchAllCoinAccountsError, state => ({ ...state, coins: { ...state.coins, hasFailed: true } }));

    on(fetchAllFiatAccounts, state => ({ ...state, fiats: askedAgain(state.fiats) }));
    on(fetchAllFiatAccountsSuccess, (state, { fiatAccounts, asked }) => ({
      ...state,
      ...withAccounts(state, fiatAccounts, asked),
      fiats: loaded(),
    }));
    on(fetchAllFiatAccountsError, state => ({ ...state, fiats: { ...state.fiats, hasFailed: true } }));

    on(fetchFiatAccountError, (state, { error }) => ({ ...state, fiatAccountError: error }));
    on(assignDailyRemainingQuota, (state, { dailyRemainingQuota }) => ({ ...state, dailyRemainingQuota }));
  },
  resetAtLogout: true,
});
