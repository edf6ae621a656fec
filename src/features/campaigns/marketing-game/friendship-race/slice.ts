/*
 * Holds the race progress between the routine and the page. Progress starts as an empty list, not
 * null, so that no error shows before the first request is sent.
 */
import { defineSlice, type RootState } from '@/core/store';
import { getProgress } from './actions';
import type { RaceProgress } from './records';

interface RaceState {
  loading: boolean;
  /** Null while it is asked for, and after nobody has answered. */
  progress?: RaceProgress[] | null;
  /** What the user has to do first. */
  message?: string;
}

export const gameFriendshipRace = defineSlice<RaceState>({
  key: 'gameFriendshipRace',
  initial: { loading: false, progress: [] },
  on: on => {
    // A failure does not touch progress, so the null set here is what later tells "no answer" from
    // an empty one.
    on(getProgress.request, () => ({ progress: null, loading: true }));
    // "ok" is dropped because the page shows a card for whatever message is left, such as "Swap
    // once yourself."
    on(getProgress.requestSuccess, (_, { data, message }) => ({
      progress: data,
      loading: false,
      message: message === 'ok' ? undefined : message,
    }));
    on(getProgress.requestFailure, state => ({ ...state, loading: false }));
  },
  resetAtLogout: true,
});

export const selectProgress = (state: RootState) => gameFriendshipRace.select(state).progress;
export const selectRaceMessage = (state: RootState) => gameFriendshipRace.select(state).message;
export const selectLoadingProgress = (state: RootState) => gameFriendshipRace.select(state).loading;
