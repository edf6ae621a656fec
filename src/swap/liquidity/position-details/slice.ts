/*
 * Keeps the position that is open, with marks for a harvest or a removal under way. A fetched or
 * pushed position replaces the whole object and so drops the marks, while a failed removal takes
 * back only its own mark.
 */
import { defineSlice } from '@/core/store';
import type { AmmPosition } from '../records';
import {
  fetchAmmPosition,
  fetchAmmPositionError,
  fetchAmmPositionSuccess,
  harvestAmmPositionPending,
  onUpdateAmmPosition,
  removeAmmPosition,
  removeAmmPositionError,
} from './actions';

/** What was asked of it stands here until the server tells of the position again. */
export type OpenPosition = AmmPosition & { harvesting?: boolean; removing?: boolean };

interface PositionDetailsState {
  ammPosition: OpenPosition | null;
  loading: boolean;
  error: string | null;
}

/**
 * Loading starts as true, so the state already counts as loading before the first fetch is
 * dispatched.
 */
export const ammPositionDetails = defineSlice({
  key: 'ammPositionDetails',
  initial: { ammPosition: null, loading: true, error: null } as PositionDetailsState,
  on: on => {
    on(fetchAmmPosition, state => ({ ...state, loading: true, error: null }));
    on(fetchAmmPositionSuccess, (_, { ammPosition }) => ({ ammPosition, loading: false, error: null }));
    on(fetchAmmPositionError, (state, { error }) => ({ ...state, loading: false, error }));
    // An update for another position, or one that comes before a position is loaded, gives back
    // the same state object, so nothing counts as changed.
    on(onUpdateAmmPosition, (state, ammPosition) =>
      state.ammPosition?.ref === ammPosition.ref ? { ...state, ammPosition } : state,
    );
    on(harvestAmmPositionPending, (state, harvesting) => mark(state, { harvesting }));
    on(removeAmmPosition, state => mark(state, { removing: true }));
    on(removeAmmPositionError, state => mark(state, { removing: false }));
  },
  resetAtLogout: true,
});

/**
 * Without a position there is nothing to mark, and the state stays as it is.
 */
const mark = (state: PositionDetailsState, marks: Partial<OpenPosition>) =>
  state.ammPosition ? { ...state, ammPosition: { ...state.ammPosition, ...marks } } : state;
