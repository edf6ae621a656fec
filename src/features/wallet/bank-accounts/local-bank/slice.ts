/*
 * Keeps the bank names of each country and the results of account look-ups, all under the
 * country's code. Writes go through change and reads through countryOf, which both put the code in
 * lower case, so "VN" and "vn" meet in one entry. The entries lie beside banksLoading in the same
 * object, which is why they are typed as unknown and cast on reading.
 */
import { defineSlice, type RootState } from '@/core/store';
import {
  loadBankAccountName,
  loadBankAccountNameError,
  loadBankAccountNameSuccess,
  loadBanks,
  loadBanksSuccess,
} from './actions';
import type { BankAccountHolder } from './records';

interface Country {
  bankNames?: string[];
  /** What was learned of accounts, by their numbers. */
  holders?: Record<string, { result?: BankAccountHolder; error?: unknown } | undefined>;
}

interface LocalBankState {
  banksLoading: boolean;
  /** Each country stands under its code. */
  [countryCode: string]: unknown;
}

const countryOf = (state: LocalBankState, code: string) => (state[code.toLowerCase()] ?? {}) as Country;
/**
 * Merges into what is known of the country, so loading bank names doesn't lose the holders, nor
 * the other way round.
 */
const change = (state: LocalBankState, code: string, next: Country): LocalBankState => ({
  ...state,
  [code.toLowerCase()]: { ...countryOf(state, code), ...next },
});
/**
 * Without a holder the number's entry becomes undefined, which is how a running look-up is told
 * from a finished one. Other numbers of the country stay as they are.
 */
const keepHolder = (
  state: LocalBankState,
  { countryCode, bankAccountNumber }: { countryCode: string; bankAccountNumber: string },
  holder?: { result?: BankAccountHolder; error?: unknown },
) => change(state, countryCode, { holders: { ...countryOf(state, countryCode).holders, [bankAccountNumber]: holder } });

export const localBankSlice = defineSlice<LocalBankState>({
  key: 'localBank',
  initial: { banksLoading: false },
  on: on => {
    // One flag serves all countries.
    on(loadBanks, state => ({ ...state, banksLoading: true }));
    on(loadBanksSuccess, (state, { countryCode, bankNames }) => ({
      ...change(state, countryCode, { bankNames }),
      banksLoading: false,
    }));
    // Clears the earlier answer for this number as soon as it is asked for again.
    on(loadBankAccountName, (state, asked) => keepHolder(state, asked));
    on(loadBankAccountNameSuccess, (state, { result, ...asked }) => keepHolder(state, asked, { result }));
    on(loadBankAccountNameError, (state, { error, ...asked }) => keepHolder(state, asked, { error }));
  },
  resetAtLogout: true,
});

/**
 * One shared array, so the selector returns the same reference each time and doesn't cause
 * needless renders.
 */
const none: string[] = [];
/** None until they are loaded. */
export const selectBankNames = (countryCode: string) => (state: RootState) =>
  countryOf(localBankSlice.select(state), countryCode).bankNames ?? none;
export const selectBanksLoading = (state: RootState) => localBankSlice.select(state).banksLoading;
/** What the last look-up of an account said; nothing while it runs. */
export const selectBankAccountHolder = (countryCode: string, bankAccountNumber: string) => (state: RootState) =>
  countryOf(localBankSlice.select(state), countryCode).holders?.[bankAccountNumber];
