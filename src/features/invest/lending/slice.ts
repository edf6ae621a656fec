/*
 * Keeps the reserves that the pool takes, together with how the user looks at them: the open tab,
 * the chosen currency, the filter and the sort order. The load actions touch only the reserves,
 * `loading` and `error`, so a reload leaves the user's choices alone.
 */
import { defineSlice } from '@/core/store';
import {
  loadLendingReserves,
  loadLendingReservesError,
  loadLendingReservesSuccess,
  setLendingActiveTab,
  setLendingCurrency,
  updateFilterAndSort,
} from './actions';
import type { LendingReserves, LendingType } from './records';

interface LendingAssetListState {
  /** By currency; empty until they are loaded. */
  lendingAssetListMap: LendingReserves;
  loading: boolean;
  error: string | null;
  activeTab: LendingType;
  currency: string;
  filterCoin: string;
  /** Empty while the list stands as it came. */
  orderBy: string;
  orderAscMap: Record<string, boolean | undefined>;
}

export const lendingAssetList = defineSlice({
  key: 'lendingAssetList',
  initial: {
    lendingAssetListMap: {},
    loading: false,
    error: null,
    activeTab: 'supply',
    currency: '',
    filterCoin: '',
    orderBy: '',
    orderAscMap: {},
  } as LendingAssetListState,
  on: on => {
    on(loadLendingReserves, state => ({ ...state, loading: true, error: null }));
    // The map is built anew, so a reserve missing from the answer disappears. Should a currency
    // come twice, the later one wins.
    on(loadLendingReservesSuccess, (state, reserves) => ({
      ...state,
      loading: false,
      lendingAssetListMap: Object.fromEntries(reserves.map(reserve => [reserve.currency, reserve])),
    }));
    // The map stays, so a failed reload does not take away what was loaded before.
    on(loadLendingReservesError, (state, error) => ({ ...state, loading: false, error }));
    on(setLendingActiveTab, (state, activeTab) => ({ ...state, activeTab }));
    on(setLendingCurrency, (state, currency) => ({ ...state, currency }));
    // Without `orderBy` only the filter changes. With it the direction flips: a first sort on the
    // supply tab turns the assumed true into false, descending; on the borrow tab false becomes
    // true, ascending.
    on(updateFilterAndSort, (state, { filterCoin = state.filterCoin, orderBy }) =>
      orderBy === undefined
        ? { ...state, filterCoin }
        : {
            ...state,
            filterCoin,
            orderBy,
            // The best comes first: who lends wants the highest rate, who borrows the lowest.
            orderAscMap: {
              ...state.orderAscMap,
              [orderBy]: !(state.orderAscMap[orderBy] ?? state.activeTab !== 'borrow'),
            },
          },
    );
  },
  resetAtLogout: true,
});
