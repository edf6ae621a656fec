/*
 * Holds the tasker's missions by status. The state is the lists themselves, and keepLists changes
 * one status while the others stay.
 */
import { defineSlice } from '@/core/store';
import { emptyLists, keepLists, missionListActions } from '../missionLists';

export const taskerMissions = missionListActions('TASKER');

export const taskerDashboard = defineSlice({
  key: 'taskerDashboard',
  initial: emptyLists,
  on: on => keepLists(on, taskerMissions, (lists, status, next) => ({ ...lists, [status]: next(lists[status]) })),
  resetAtLogout: true,
});
