/*
 * Keeps the single history list on show: the pages joined so far, the meta of the last one, and
 * whether a load is running or has failed. A failure leaves missions and meta alone, so the same
 * page can be asked for again.
 */
import type { ApiError } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import type { Mission } from '../records';
import {
  loadMissionHistoryMissions,
  loadMissionHistoryMissionsError,
  loadMissionHistoryMissionsSuccess,
  unloadMissionHistoryMissions,
} from './actions';

interface MissionHistoryState {
  loading: boolean;
  error: ApiError | null;
  /** All pages so far, in their order. */
  missions: Mission[];
  /** Of the last page that came; empty before. */
  meta: PagingMeta | Record<string, never>;
}

/**
 * Also what unloading goes back to. The empty meta has no current_page, which is how the container
 * knows that no page has come yet.
 */
const initial: MissionHistoryState = { loading: false, error: null, missions: [], meta: {} };

export const missionHistory = defineSlice({
  key: 'missionHistory',
  initial,
  on: on => {
    on(loadMissionHistoryMissions, state => ({ ...state, loading: true, error: null }));
    // Pages are appended as they come, without a look at ids, so they have to be asked for in
    // order and once each.
    on(loadMissionHistoryMissionsSuccess, (state, { missions, meta }) => ({
      loading: false,
      error: null,
      missions: [...state.missions, ...missions],
      meta,
    }));
    on(loadMissionHistoryMissionsError, (state, { error }) => ({ ...state, loading: false, error }));
    on(unloadMissionHistoryMissions, () => initial);
  },
  resetAtLogout: true,
});
