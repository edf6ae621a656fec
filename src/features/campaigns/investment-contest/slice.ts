/*
 * Keeps the weeks, the three boards and one error shared by them all, with the same three
 * transitions for each.
 */
import { defineSlice } from '@/core/store';
import { getTeamLeaderBoard, getTopUsers, getUserLeaderBoard, getWeekList } from './actions';
import type { ContestRow, ContestWeek } from './records';

/**
 * Each key must be the name of the state field that its actions fill.
 */
const families = {
  weeksOrder: getWeekList,
  topUsers: getTopUsers,
  userLeaderBoard: getUserLeaderBoard,
  teamLeaderBoard: getTeamLeaderBoard,
};

/** What has not arrived yet is null. */
export const marketingInvestmentContest = defineSlice({
  key: 'marketingInvestmentContest',
  initial: {
    weeksOrder: null as ContestWeek[] | null,
    topUsers: null as ContestRow[] | null,
    userLeaderBoard: null as ContestRow[] | null,
    teamLeaderBoard: null as ContestRow[] | null,
    error: null as string | null,
  },
  on: on => {
    for (const [field, { request, requestSuccess, requestFailure }] of Object.entries(families)) {
      // Clearing the field at once keeps last week's rows from standing under the newly chosen
      // week. Any new request also clears the shared error, whichever call had failed.
      on(request as typeof getWeekList.request, state => ({ ...state, [field]: null, error: null }));
      on(requestSuccess as typeof getTopUsers.requestSuccess, (state, found) => ({ ...state, [field]: found }));
      on(requestFailure, (state, error) => ({ ...state, error }));
    }
  },
});
