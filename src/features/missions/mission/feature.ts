/*
 * Ties the mission slice to its routine, which runs until logout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchMission } from './routine';
import { mission } from './slice';

export const missionFeature: Feature = { slices: [mission], routines: { watchMission: untilLogout(watchMission) } };
