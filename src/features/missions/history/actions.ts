/*
 * Defines the actions by which the history is loaded and cleared. The container dispatches load
 * and unload, the routine answers a load with success or error, and the slice turns them into
 * state.
 */
import type { ApiError } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import { action } from '@/core/store/action';
import type { Mission } from '../records';

/**
 * The common prefix keeps these types apart from those of other features in the same store.
 */
const type = (name: string) => `vantorix/Mission/MissionHistory/${name}`;

export const loadMissionHistoryMissions = action<{ missionId: number; page: number }>(
  type('LOAD_MISSION_HISTORY_MISSIONS'),
);
export const loadMissionHistoryMissionsSuccess = action<{ missions: Mission[]; meta: PagingMeta }>(
  type('LOAD_MISSION_HISTORY_MISSIONS_SUCCESS'),
);
export const loadMissionHistoryMissionsError = action<{ error: ApiError }>(type('LOAD_MISSION_HISTORY_MISSIONS_ERROR'));
export const unloadMissionHistoryMissions = action(type('UNLOAD_MISSION_HISTORY_MISSIONS'));
