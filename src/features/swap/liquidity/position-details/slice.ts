/*
 * Holds the position on show, the state of its load and the marks for what was asked of it. A load
 * replaces the position whole; a live update replaces its facts but lets marksLeft decide which
 * marks survive.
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

/** What was asked of it stands here until it has happened. */
export type OpenPosition = AmmPosition & { harvesting?: boolean; removing?: boolean };

interface PositionDetailsState {
  ammPosition: OpenPosition | null;
  loading: boolean;
  error: string | null;
}

export const ammPositionDetails = defineSlice({
  key: 'ammPositionDetails',
  initial: { ammPosition: null, loading: true, error: null } as PositionDetailsState,
  on: on => {
    // The previous position stays during a load, so readers must compare its ref with the one they
    // want.
    on(fetchAmmPosition, state => ({ ...state, loading: true, error: null }));
    on(fetchAmmPositionSuccess, (_, { ammPosition }) => ({ ammPosition, loading: false, error: null }));
    on(fetchAmmPositionError, (state, { error }) => ({ ...state, loading: false, error }));
    on(onUpdateAmmPosition, (state, ammPosition) =>
      state.ammPosition?.ref === ammPosition.ref
        ? { ...state, ammPosition: { ...ammPosition, ...marksLeft(state.ammPosition, ammPosition) } }
        : state,
    );
    on(harvestAmmPositionPending, (state, harvesting) => mark(state, { harvesting }));
    on(removeAmmPosition, state => mark(state, { removing: true }));
    on(removeAmmPositionError, state => mark(state, { removing: false }));
  },
  resetAtLogout: true,
});

/** The exchange tells of a position each time that it has earned: only fees that went out were harvested. */
function marksLeft(known: OpenPosition, next: AmmPosition): Partial<OpenPosition> {
  // Once the position has left this status, neither mark applies any more.
  if (next.status !== 'started') return {};
  // A drop in one coin is enough. From 0.5 to 0.6 the harvest is still awaited; from 0.5 to 0.1 it
  // has been paid out, even if new fees have come in since.
  const isPaidOut = Number(next.fee0) < Number(known.fee0) || Number(next.fee1) < Number(known.fee1);
  return { harvesting: known.harvesting && !isPaidOut, removing: known.removing };
}

/**
 * With no position there is nothing to mark, and the same state object is returned.
 */
const mark = (state: PositionDetailsState, marks: Partial<OpenPosition>) =>
  state.ammPosition ? { ...state, ammPosition: { ...state.ammPosition, ...marks } } : state;
