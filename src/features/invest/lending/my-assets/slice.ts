import { defineSlice } from '@/core/store';
import type { LendingPosition } from '../records';
import { fetchMyAssetList, fetchMyAssetListError, fetchMyAssetListSuccess } from './actions';

interface MyAssetListState {
  lendingMyAssets: LendingPosition;
  loading?: boolean;
  /** Why the position may be older than it looks. */
  error: string | null;
}

export const myAssetList = defineSlice({
  key: 'myAssetList',
  initial: { lendingMyAssets: { deposits: null, borrows: null }, error: null } as MyAssetListState,
  on: on => {
    // What is known to be old is not taken for new while it is asked for again.
    on(fetchMyAssetList, (state, asked) => ({ ...state, loading: true, error: asked?.isQuiet ? state.error : null }));
    on(fetchMyAssetListSuccess, (_, lendingMyAssets) => ({ lendingMyAssets, loading: false, error: null }));
    on(fetchMyAssetListError, (state, { message }) => ({ ...state, loading: false, error: message }));
  },
  resetAtLogout: true,
});
