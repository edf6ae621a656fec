/*
 * Holds the last loaded account and the latest entries, each with its own loading flag and error.
 * A fetch action marks its part as loading and clears the error; success or error ends that. The
 * entries are kept with the question they answer, while the account is kept without one, so its
 * readers have to compare the currency themselves. Logging out resets it.
 */
import { createSelector } from 'reselect';
import type { AnyAccount } from '@/core/accounts/records';
import { defineSlice, type RootState } from '@/core/store';
import {
  fetchCoinDetailData,
  fetchCoinDetailDataError,
  fetchCoinDetailDataSuccess,
  fetchCoinDetailHistoryData,
  fetchCoinDetailHistoryDataError,
  fetchCoinDetailHistoryDataSuccess,
  type HistoryEntry,
  type HistoryQuestion,
} from './actions';

interface CurrencyDetailState {
  /** The account that was loaded last; whoever draws it looks whose it is. */
  coin: Partial<AnyAccount>;
  loading: boolean;
  error: string | null;
  history: {
    coinList: HistoryEntry[];
    loading: boolean;
    error: string | null;
    /** What the list answers, or will answer. */
    question?: HistoryQuestion;
  };
}

/**
 * Without b the first comparison already fails for a real currency, which is why the other two can
 * read b without a question mark.
 */
export const isSameQuestion = (a: HistoryQuestion, b?: HistoryQuestion) =>
  a.currency === b?.currency && a.currencyType === b.currencyType && a.historyType === b.historyType;

export const currencyDetailSlice = defineSlice({
  key: 'currencyDetail',
  initial: {
    coin: {},
    loading: false,
    error: null,
    history: { coinList: [], loading: false, error: null },
  } as CurrencyDetailState,
  on: on => {
    // The old account stays while a new one loads, so a refresh of the same wallet doesn't blank
    // its balance.
    on(fetchCoinDetailData, state => ({ ...state, loading: true, error: null }));
    on(fetchCoinDetailDataSuccess, (state, coin) => ({ ...state, loading: false, coin }));
    on(fetchCoinDetailDataError, (state, { message }) => ({ ...state, loading: false, error: message }));

    // Asking btc transactions again keeps the entries on screen; going from them to btc deposits
    // and withdrawals, or to eth, starts from an empty list.
    on(fetchCoinDetailHistoryData, ({ history, ...state }, question) => {
      // The entries of another wallet, or of another kind, answer nothing here.
      const coinList = isSameQuestion(question, history.question) ? history.coinList : [];
      return { ...state, history: { coinList, question, loading: true, error: null } };
    });
    // Doesn't check which question the entries answer. It relies on the routine, which cancels an
    // older request when a new one starts.
    on(fetchCoinDetailHistoryDataSuccess, ({ history, ...state }, coinList) => ({
      ...state,
      history: { ...history, loading: false, coinList },
    }));
    // The entries from before the failure stay beside the error.
    on(fetchCoinDetailHistoryDataError, ({ history, ...state }, { message }) => ({
      ...state,
      history: { ...history, loading: false, error: message },
    }));
  },
  resetAtLogout: true,
});

const { select } = currencyDetailSlice;
export const selectCoinLoading = (state: RootState) => select(state).loading;
export const selectCoinError = (state: RootState) => select(state).error;
export const selectCoinData = (state: RootState) => select(state).coin;
/**
 * Memoised, so the object stays the same until one of its three parts changes. A plain selector
 * would build a new one on each call and make useSelector redraw the page after unrelated actions.
 */
export const selectCoinDetail = createSelector(
  [selectCoinLoading, selectCoinError, selectCoinData],
  (loading, error, coinDetail) => ({ loading, error, coinDetail }),
);
/** With the question that its list answers. */
export const selectCoinHistory = (state: RootState) => select(state).history;
