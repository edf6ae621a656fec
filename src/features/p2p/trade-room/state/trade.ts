import { selectOwnAccount } from '@/core/accounts';
import { selectServerEnv } from '@/core/env';
import { ApiError } from '@/core/http';
import { defineSlice, type RootState } from '@/core/store';
import { createTradeSuccess } from '../../opening/page/actions';
import {
  buyCoinBasedOnBest,
  loadTrade,
  loadTradeError,
  loadTradeSuccess,
  paymentConfirmed,
  setAskQuickBuyDialogData,
  setIsTermsOfTradeConfirmed,
  termsRecalled,
  tradeMayBeOld,
  updateFiatWithdrawal,
} from '../actions';
import type { TradeWithRole } from '../records';

interface TradeEntry {
  /** Somebody waits for it; a quiet load is not told. */
  fetching?: boolean;
  fetchingError?: boolean;
  /** There is no such trade: asking again would not help. */
  isMissing?: boolean;
  /** The servers cannot be reached, and are asked again. */
  mayBeOld?: boolean;
  trade?: TradeWithRole | null;
}

interface TradeState {
  /** The trade that the trade page shows: the one asked for last. */
  ref?: string;
  askQuickBuyDialogData: { isOpened: boolean } & Record<string, unknown>;
  /** By ref: whoever agreed to one seller's terms has not read the next one's. */
  isTermsOfTradeConfirmed?: Record<string, boolean>;
  /** By ref, see `paymentConfirmed`. */
  isPaymentConfirmed?: Record<string, boolean>;
  /** Each trade under its ref, which is never one of the names above. */
  [ref: string]: unknown;
}

const entryOf = (state: TradeState, ref?: string) => (ref === undefined ? undefined : (state[ref] as TradeEntry));

/** Changes a trade that is there; one that was never loaded has nothing to change. */
function changeTrade(state: TradeState, ref: string, change: (one: TradeWithRole) => TradeWithRole): TradeState {
  const trade = entryOf(state, ref)?.trade;
  return trade ? { ...state, [ref]: { trade: change(trade) } } : state;
}

const confirmTerms = (state: TradeState, ref: string, isConfirmed = true): TradeState => ({
  ...state,
  isTermsOfTradeConfirmed: { ...state.isTermsOfTradeConfirmed, [ref]: isConfirmed },
});

export const tradeSlice = defineSlice<TradeState>({
  key: 'trade',
  initial: { askQuickBuyDialogData: { isOpened: false } },
  on: on => {
    on(loadTrade, (state, { ref, silent }) => {
      if (!ref) return { ...state, ref };
      const { trade, mayBeOld } = entryOf(state, ref) ?? {};
      return { ...state, ref, [ref]: { trade, mayBeOld, fetching: !silent, fetchingError: false } };
    });
    on(loadTradeSuccess, (state, trade) => ({
      ...state,
      [trade.ref ?? trade.trade.ref]: { fetching: false, fetchingError: false, trade },
    }));
    on(loadTradeError, (state, { ref, error }) => {
      const isMissing = (error instanceof ApiError && error.status === 404) || undefined;
      return { ...state, [ref]: { fetching: false, fetchingError: true, isMissing, trade: null } };
    });
    on(tradeMayBeOld, (state, ref) => {
      const trade = entryOf(state, ref)?.trade;
      return trade ? { ...state, [ref]: { fetching: false, fetchingError: false, mayBeOld: true, trade } } : state;
    });
    on(updateFiatWithdrawal, (state, fiat_withdrawal_details) =>
      changeTrade(state, fiat_withdrawal_details.ref, one => ({ ...one, fiat_withdrawal_details })),
    );
    on(buyCoinBasedOnBest, (state, { ref }) =>
      changeTrade(state, ref, one => ({
        ...one,
        trade: { ...one.trade, should_continue_to_buy_after_release_fiat_token: false },
      })),
    );
    on(setAskQuickBuyDialogData, (state, askQuickBuyDialogData) => ({ ...state, askQuickBuyDialogData }));
    on(setIsTermsOfTradeConfirmed, (state, isConfirmed) =>
      state.ref ? confirmTerms(state, state.ref, isConfirmed) : state,
    );
    on(paymentConfirmed, (state, ref) => ({
      ...state,
      isPaymentConfirmed: { ...state.isPaymentConfirmed, [ref]: true },
    }));
    on(termsRecalled, (state, ref) => confirmTerms(state, ref));
    // Whoever opens a trade has its terms before their eyes: they are not asked again while the time runs.
    on(createTradeSuccess, (state, opened) => (opened ? confirmTerms(state, opened.ref) : state));
  },
  resetAtLogout: true,
});

export const selectTrade = (state: RootState) => tradeSlice.select(state);
export const selectRef = (state: RootState) => selectTrade(state).ref;
export const selectTradeByRef = (ref?: string) => (state: RootState) => entryOf(selectTrade(state), ref);
export const selectTradeByRefValue = (ref?: string) => (state: RootState) => selectTradeByRef(ref)(state)?.trade;
export const selectAskQuickBuyDialogData = (state: RootState) => selectTrade(state).askQuickBuyDialogData;

/** The trade that is shown. */
const selectShownEntry = (state: RootState) => selectTradeByRef(selectRef(state))(state);
export const selectShownTrade = (state: RootState) => selectShownEntry(state)?.trade;
export const selectFetchingTrade = (state: RootState) => selectShownEntry(state)?.fetching ?? false;
export const selectFetchErrorTrade = (state: RootState) => selectShownEntry(state)?.fetchingError ?? false;
export const selectCoinCurrency = (state: RootState) => selectShownTrade(state)?.trade.coin_currency;
export const selectIsTermsOfTradeConfirmed = (ref: string) => (state: RootState) =>
  selectTrade(state).isTermsOfTradeConfirmed?.[ref] ?? false;
export const selectIsPaymentConfirmed = (ref: string) => (state: RootState) =>
  selectTrade(state).isPaymentConfirmed?.[ref] ?? false;

/** The reader's account of the coin in use, which need not be the trade's. */
export const selectCoinAccount = (state: RootState) =>
  selectOwnAccount(state, selectServerEnv(state, 'coin_currency', ''));

/** What the step that asks for the buyer's bank is given beside its own facts. */
export const selectAskTransferBank = (state: RootState) => state.askTransferBank as object | undefined;
