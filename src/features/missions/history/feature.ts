/*
 * Joins the history slice to the routine that answers its load actions, wrapped in untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchMissionHistory } from './routine';
import { missionHistory } from './slice';

export const missionHistoryFeature: Feature = {
  slices: [missionHistory],
  routines: { watchMissionHistory: untilLogout(watchMissionHistory) },
};
