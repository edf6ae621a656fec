/*
 * Bundles the tasker's slice with the routine that watches its mission list actions, wrapped in
 * untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchMissionLists } from '../loadMissions';
import { taskerDashboard, taskerMissions } from './slice';

export const taskerDashboardFeature: Feature = {
  slices: [taskerDashboard],
  routines: { watchTaskerDashboard: untilLogout(() => watchMissionLists(taskerMissions)) },
};
