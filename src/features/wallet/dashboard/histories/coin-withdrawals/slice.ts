/*
 * Holds what the history shows: the page asked for, its rows, the paging, and the state of loads,
 * cancels and the file request. A load action passes through begin, which sets shown; the routine
 * reads shown to make its request, and the success or error action ends the loading. Withdrawals
 * and gifts have a list each, while the paging is shared and belongs to the page in shown.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import type { CoinGift, CoinWithdrawal } from '../../../coin/withdrawal/records';
import { isCoinGift } from '../../../coin/withdrawal/standing';
import {
  cancelCoinGift,
  cancelCoinWithdrawal,
  cancelEnded,
  fetchCoinGifts,
  fetchCoinGiftsSuccess,
  hideDownloadWithdrawals,
  loadWithdrawalList,
  loadWithdrawalListSuccess,
  loadWithdrawalsError,
  requestDownloadWithdrawalsSuccess,
  withdrawalChanged,
} from './actions';
import type { ShownList } from './records';

interface CoinWithdrawalHistoryState {
  /**
   * Unset until the first load; the routine loads nothing without it.
   */
  shown?: ShownList;
  loading: boolean;
  /** Empty when all went well. */
  error: string;
  coinWithdrawals: CoinWithdrawal[];
  coinGifts: CoinGift[];
  /**
   * Set by whichever list was loaded last, and cleared with the rows when another page is asked
   * for.
   */
  meta?: PagingMeta;
  /** Their ids, while the exchange is asked to take them back. */
  cancelling: number[];
  downloadNoticeType: '' | 'requested';
}

/**
 * What must go when a different page is opened, and also the start of the initial state.
 */
const nothing = { coinWithdrawals: [], coinGifts: [], meta: undefined };

/** What is on screen stays there while it is loaded anew. */
function begin(state: CoinWithdrawalHistoryState, shown: ShownList): CoinWithdrawalHistoryState {
  // At the first load there is no shown, so all three are undefined and the page counts as another
  // one.
  const { kind, coin, page } = state.shown ?? {};
  const isSame = kind === shown.kind && coin === shown.coin && page === shown.page;
  // Spreading false adds nothing. Going from page 1 to page 2 of usdt empties both lists and the
  // paging; asking for page 2 once more keeps them until the answer replaces them.
  return { ...state, ...(!isSame && nothing), shown, loading: true, error: '' };
}

export const coinWithdrawalHistory = defineSlice({
  key: 'coinWithdrawalHistory',
  initial: {
    ...nothing,
    loading: false,
    error: '',
    cancelling: [],
    downloadNoticeType: '',
  } as CoinWithdrawalHistoryState,
  on: on => {
    // The page falls back to 1 here, and the routine takes it from shown, so the default is kept
    // in the slice alone.
    on(loadWithdrawalList, (state, { coinCurrency: coin, page = 1 }) =>
      begin(state, { kind: 'coin_withdrawal', coin, page }),
    );
    on(fetchCoinGifts, (state, { coin_currency: coin, page = 1 }) => begin(state, { kind: 'coin_gift', coin, page }));
    on(loadWithdrawalListSuccess, (state, { coin_withdrawals, meta }) => ({
      ...state,
      loading: false,
      coinWithdrawals: coin_withdrawals,
      meta,
    }));
    on(fetchCoinGiftsSuccess, (state, { coin_gifts, meta }) => ({
      ...state,
      loading: false,
      coinGifts: coin_gifts,
      meta,
    }));
    // The rows are left as they are: a failed reload of the same page still has its old ones.
    on(loadWithdrawalsError, (state, { message }) => ({ ...state, loading: false, error: message }));
    // Withdrawals and gifts are counted apart: both can have the same id.
    on(withdrawalChanged, (state, changed) => {
      // Keeps length and order, swapping just the record with the same id; if none has it, the
      // rows stay as they were.
      const replaced = <One extends { id: number }>(list: One[]) =>
        list.map(one => (one.id === changed.id ? (changed as unknown as One) : one));
      return isCoinGift(changed)
        ? { ...state, coinGifts: replaced(state.coinGifts) }
        : { ...state, coinWithdrawals: replaced(state.coinWithdrawals) };
    });
    on([cancelCoinWithdrawal, cancelCoinGift], (state, { id }) => ({
      ...state,
      cancelling: [...state.cancelling, id],
    }));
    // Removes the id however often it was added, and leaves other running cancels alone.
    on(cancelEnded, (state, { id }) => ({ ...state, cancelling: state.cancelling.filter(one => one !== id) }));
    on(requestDownloadWithdrawalsSuccess, state => ({ ...state, downloadNoticeType: 'requested' }));
    on(hideDownloadWithdrawals, state => ({ ...state, downloadNoticeType: '' }));
  },
  resetAtLogout: true,
});
