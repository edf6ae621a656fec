/*
 * Registers the message threads with the routine that loads, sends and follows them, wrapped in
 * untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchMissionMessages } from './routine';
import { missionMessages } from './slice';

export const missionMessagesFeature: Feature = {
  slices: [missionMessages],
  routines: { watchMissionMessages: untilLogout(watchMissionMessages) },
};
