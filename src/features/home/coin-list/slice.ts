/*
 * Holds the coins, their prices by currency, and what the reader chose: money, filter and order.
 * Requests mark the state as loading, and their success or error actions settle it, without
 * removing what was loaded before. The order is only noted here; the coins themselves stay as the
 * server sent them, which the tabs rely on for ties.
 */
import { useSelector } from 'react-redux';
import { isSameData } from '@/core/market/isSameData';
import { defineSlice, type RootState } from '@/core/store';
import {
  fetchBidAskPriceData,
  fetchBidAskPriceDataError,
  fetchBidAskPriceDataSuccess,
  fetchCoinListData,
  fetchCoinListDataError,
  fetchCoinListDataSuccess,
  selectFiat,
  updateFilterAndSort,
} from './actions';
import type { CoinOrder, CoinRecord, ListedCoin, PriceRecords } from './records';

const initial = {
  /** The most traded first; absent until they were loaded. */
  coins: undefined as ListedCoin[] | undefined,
  loading: false,
  error: null as string | null,
  /** The last prices that were asked for did not come. */
  arePricesLate: false,
  /** By currency ("USDT") and pair ("btc_usdt"). */
  bidAskPriceListMap: {} as Record<string, PriceRecords | undefined>,
  /** Empty until a list was opened. */
  selectedFiat: '',
  filterCoin: '',
  orderBy: '' as CoinOrder | '',
  orderAscMap: {} as Partial<Record<CoinOrder, boolean>>,
};

type CoinListState = typeof initial;

/** Names begin with A, changes with the largest. */
const FIRST_ASCENDS: Record<CoinOrder, boolean> = { coin: true, sevenDayChange: false };

/**
 * A null from the server becomes undefined, because a default value such as the 0 in tabs.ts
 * replaces only undefined.
 */
const listed = ({ coin, coin_pair, price_change, coin_volume, is_popular }: CoinRecord): ListedCoin => ({
  coin,
  coinPair: coin_pair,
  priceChange: price_change ?? undefined,
  coinVolume: coin_volume ?? undefined,
  isPopular: is_popular,
});

/**
 * Repeated presses on one field go through three steps. For "coin" these are ascending,
 * descending, then no order; for "sevenDayChange" descending comes first. Choosing another field
 * begins with that field's own first direction.
 */
function inOrder(state: CoinListState, field: CoinOrder): CoinListState {
  const isFirst = state.orderBy !== field;
  const first = FIRST_ASCENDS[field];
  // The direction may stay in the map: with orderBy empty, the next press counts as a first one
  // and overwrites it.
  if (!isFirst && state.orderAscMap[field] !== first) return { ...state, orderBy: '' };
  return { ...state, orderBy: field, orderAscMap: { ...state.orderAscMap, [field]: isFirst ? first : !first } };
}

export const coinListSlice = defineSlice({
  key: 'coinList',
  initial,
  on: on => {
    on(fetchCoinListData, state => ({ ...state, loading: true, error: null }));
    on(fetchCoinListDataSuccess, (state, records) => {
      const coins = records.map(listed);
      // Rows that say the same stay the same: nothing is drawn again, and a long list stays open.
      return { ...state, loading: false, coins: isSameData(coins, state.coins) ? state.coins : coins };
    });
    // The coins are kept, so a failed reload does not empty a list that is already shown.
    on(fetchCoinListDataError, (state, { message }) => ({ ...state, loading: false, error: message }));
    on(fetchBidAskPriceData, state => ({ ...state, arePricesLate: false }));
    on(fetchBidAskPriceDataError, state => ({ ...state, arePricesLate: true }));
    // Replaces the prices of this currency as a whole and keeps those of others, so switching back
    // finds the earlier ones at once.
    on(fetchBidAskPriceDataSuccess, (state, { currency_unit: unit, bid_ask_prices: prices }) => ({
      ...state,
      bidAskPriceListMap: { ...state.bidAskPriceListMap, [unit]: prices },
    }));
    on(selectFiat, (state, currency) => ({ ...state, selectedFiat: currency }));
    // A missing filterCoin keeps the filter, while an empty string clears it. Without orderBy the
    // order stays.
    on(updateFilterAndSort, (state, { filterCoin = state.filterCoin, orderBy }) => ({
      ...(orderBy ? inOrder(state, orderBy) : state),
      filterCoin,
    }));
  },
});

export const selectSelectedFiat = (state: RootState) => coinListSlice.select(state).selectedFiat;
export const selectOrderField = (state: RootState) => coinListSlice.select(state).orderBy;
export const selectIsAscOrderOf = (state: RootState, field: CoinOrder) =>
  coinListSlice.select(state).orderAscMap[field];
export const useCoinListLoading = () => useSelector((state: RootState) => coinListSlice.select(state).loading);
