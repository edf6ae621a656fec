/*
 * Keeps one page of one wallet's changes: the ids in the order shown, and the records by id. A
 * load request empties both, its answer fills them, and updates that arrive later are merged in.
 */
import { defineSlice, type RootState } from '@/core/store';
import { loadTransactionError, loadTransactionList, loadTransactionSuccess, onUpdateTransaction } from './actions';
import type { CoinTransaction, TransactionsMeta } from './records';

interface TransactionHistoryState {
  loading: boolean;
  /**
   * Null means no failure; an empty text is a failure that came without a message, so test against
   * null.
   */
  error: string | null;
  /** What is shown, newest first. */
  transactionIds: number[];
  /** By id. Older ones that came by themselves are here too, and are not shown. */
  transactions: Record<string, CoinTransaction | undefined>;
  /** Of the last list that was loaded, whichever wallet it belonged to. */
  meta: TransactionsMeta;
}

/**
 * Loading from the start, so an empty list that nobody has asked for yet differs from an empty
 * answer.
 */
const initial: TransactionHistoryState = {
  loading: true,
  error: null,
  transactionIds: [],
  transactions: {},
  meta: {},
};

const nothing = { transactionIds: [], transactions: {} };

export const transactionHistorySlice = defineSlice({
  key: 'transactionHistory',
  initial,
  on: on => {
    // The old list goes at once, lest it be shown under another wallet; meta stays until the next
    // answer.
    on(loadTransactionList, state => ({ ...state, ...nothing, loading: true, error: null }));
    on(loadTransactionSuccess, (_, { fiat_transactions, coin_transactions = [], meta }) => {
      const list = fiat_transactions ?? coin_transactions;
      return {
        loading: false,
        error: null,
        transactionIds: list.map(one => one.id),
        transactions: Object.fromEntries(list.map(one => [one.id, one])),
        meta,
      };
    });
    on(loadTransactionError, (state, { error }) => ({
      ...state,
      ...nothing,
      loading: false,
      error: error.message ?? '',
    }));
    on(onUpdateTransaction, (state, record) => {
      const { transactionIds: ids, transactions, meta } = state;
      // Further pages hold what is older.
      const isFirstPage = (meta.current_page ?? 1) === 1;
      // With 8 and 5 shown, 9 goes on top, 5 is replaced where it stands, and 6 is stored but not
      // shown. In an empty list any id is the newest.
      const isNewest = isFirstPage && !ids.includes(record.id) && record.id > (ids[0] ?? Number.NEGATIVE_INFINITY);
      // A later update of the same record replaces this copy, and the mark goes with it.
      const shown = isNewest ? { ...record, animateClass: 'animate-row' } : record;
      return {
        ...state,
        transactionIds: isNewest ? [record.id, ...ids] : ids,
        transactions: { ...transactions, [record.id]: shown },
      };
    });
  },
  resetAtLogout: true,
});

export const selectTransactionHistory = transactionHistorySlice.select;
/**
 * Undefined for an id that the current page and its updates haven't brought.
 */
export const selectTransaction = (state: RootState, id: number) =>
  transactionHistorySlice.select(state).transactions[id];
