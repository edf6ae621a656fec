/*
 * Keeps the pools last received, and whether a load is running or has failed.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import type { ListedPool } from '../records';
import { loadAmmPools, loadAmmPoolsError, loadAmmPoolsSuccess, type PoolsWanted } from './actions';

interface PoolListState {
  ammPools: ListedPool[];
  meta: PagingMeta;
  /**
   * True from the start, so the first render shows the skeleton and not an empty list.
   */
  loading: boolean;
  error: string | null;
  /** What was asked for last: a phone's user who pulls the list down wants the same again. */
  wanted?: PoolsWanted;
}

export const poolListSlice = defineSlice({
  key: 'poolList',
  initial: { ammPools: [], meta: {}, loading: true, error: null } as PoolListState,
  on: on => {
    // refreshingScreen stays out of wanted, since it belongs to one refresh and not to the
    // question asked.
    on(loadAmmPools, (state, { refreshingScreen, ...wanted }) => ({ ...state, loading: true, error: null, wanted }));
    on(loadAmmPoolsSuccess, (state, { amm_pools, meta }) => ({
      ...state,
      ammPools: amm_pools,
      meta,
      loading: false,
      error: null,
    }));
    on(loadAmmPoolsError, (state, { error }) => ({ ...state, loading: false, error }));
  },
});
