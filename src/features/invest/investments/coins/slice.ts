/*
 * Keeps the loaded coins together with the search text, the sort order and the codes that result
 * from them. The codes are derived: whatever changes the map, the text or the order must run
 * filterAndSortCoinList again in the same step, or the list shows an old selection. Components
 * read single fields through the selectors and hooks at the end.
 */
import { useSelector } from 'react-redux';
import { defineSlice, type RootState } from '@/core/store';
import {
  fetchAltcoinListData,
  fetchAltcoinListDataError,
  fetchAltcoinListDataSuccess,
  updateFilterAndSort,
} from './actions';
import { filterAndSortCoinList } from './filterAndSortCoinList';
import type { AltcoinOrder, AltcoinRecord } from './records';

const initial = {
  /** By code, in the order of the server's list. */
  altcoinListMap: {} as Record<string, AltcoinRecord>,
  /** What is left of them after search and sort; null until they were loaded or searched. */
  altcoinListIds: null as string[] | null,
  loading: false,
  error: null as string | null,
  orderBy: '' as AltcoinOrder | '',
  filterCoin: '',
  orderAscMap: { oneDayChange: false, oneDayVolume: false } as Partial<Record<AltcoinOrder, boolean>>,
};

export const altcoinListSlice = defineSlice({
  key: 'altcoinList',
  initial,
  on: on => {
    // The coins stay while they are loaded again, so a refresh doesn't empty the list. A failure
    // keeps them too and only sets the error.
    on(fetchAltcoinListData, state => ({ ...state, loading: true, error: null }));
    on(fetchAltcoinListDataSuccess, (state, coins) => {
      const altcoinListMap = Object.fromEntries(coins.map(coin => [coin.currency, coin]));
      // The new map has to be passed over the state, which still holds the former one. Search and
      // order survive a reload this way.
      const altcoinListIds = filterAndSortCoinList({ ...state, altcoinListMap });
      return { ...state, altcoinListMap, altcoinListIds, loading: false };
    });
    on(fetchAltcoinListDataError, (state, { message }) => ({ ...state, loading: false, error: message }));
    // An empty text counts as a search for nothing and replaces the old one; only an absent text
    // keeps it. Naming a column flips its direction: the first oneDayVolume turns false into true,
    // the second turns it back, and the other column keeps its own.
    on(updateFilterAndSort, (state, { filterCoin = state.filterCoin, orderBy }) => {
      const { orderAscMap } = state;
      const next = {
        ...state,
        filterCoin,
        orderBy: orderBy || state.orderBy,
        orderAscMap: orderBy ? { ...orderAscMap, [orderBy]: !orderAscMap[orderBy] } : orderAscMap,
      };
      return { ...next, altcoinListIds: filterAndSortCoinList(next) };
    });
  },
});

const { select } = altcoinListSlice;
/**
 * Searching and sorting pass the same map object on, so a component that reads only the map isn't
 * rendered again for them.
 */
export const selectAltcoinListMap = (state: RootState) => select(state).altcoinListMap;
export const selectOrderField = (state: RootState) => select(state).orderBy;
export const selectIsAscOrderOf = (state: RootState, field: AltcoinOrder) => select(state).orderAscMap[field];

export const useAltcoinListMap = () => useSelector(selectAltcoinListMap);
export const useAltcoinListIds = () => useSelector((state: RootState) => select(state).altcoinListIds);
export const useAltcoinListError = () => useSelector((state: RootState) => select(state).error);
export const useAltcoinListLoading = () => useSelector((state: RootState) => select(state).loading);
