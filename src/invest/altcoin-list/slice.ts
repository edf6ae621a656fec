/*
 * Keeps the coins that can be invested in, together with the state of their loading. A request,
 * its success and its failure each replace the state with a copy, and components read the map
 * through the hook.
 */
import { useSelector } from 'react-redux';
import { defineSlice, type RootState } from '@/core/store';
import { fetchAltcoinListData, fetchAltcoinListDataError, fetchAltcoinListDataSuccess } from './actions';
import type { Altcoin } from './records';

export const altcoinListSlice = defineSlice({
  key: 'altcoinList',
  initial: {
    /** By code, in the order of the server's list. */
    altcoinListMap: {} as Record<string, Altcoin>,
    loading: false,
    error: null as string | null,
  },
  on: on => {
    on(fetchAltcoinListData, state => ({ ...state, loading: true, error: null }));
    // The whole map is replaced, so coins missing from the new list disappear. If a code comes
    // twice, the later coin wins.
    on(fetchAltcoinListDataSuccess, (state, coins) => ({
      ...state,
      altcoinListMap: Object.fromEntries(coins.map(coin => [coin.currency, coin])),
      loading: false,
    }));
    // The coins of an earlier load stay.
    on(fetchAltcoinListDataError, (state, { message }) => ({ ...state, loading: false, error: message }));
  },
});

export const useAltcoinListMap = () => useSelector((state: RootState) => altcoinListSlice.select(state).altcoinListMap);
