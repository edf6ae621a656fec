/*
 * Defines the actions for the contest's weeks and its three boards.
 */
import { action } from '@/core/store/action';
import type { ContestRow, ContestWeek, OfWeek } from './records';

/**
 * Wanted is the payload of the request, Found that of the success. 'GET_TOP_USERS' gives types
 * such as vantorix/marketingInvestmentContest/GET_TOP_USERS__REQUEST, so two families must not
 * share a name.
 */
const family = <Wanted, Found>(name: string) => {
  const type = (key: string) => `vantorix/marketingInvestmentContest/${name}__${key}`;
  return {
    request: action<Wanted>(type('REQUEST')),
    requestSuccess: action<Found>(type('REQUEST_SUCCESS')),
    requestFailure: action<string>(type('REQUEST_FAILURE')),
  };
};

export const getWeekList = family<void, ContestWeek[]>('GET_WEEK_LIST');
export const getTopUsers = family<OfWeek, ContestRow[]>('GET_TOP_USERS');
export const getUserLeaderBoard = family<OfWeek, ContestRow[]>('GET_USER_LEADER_BOARD');
export const getTeamLeaderBoard = family<OfWeek, ContestRow[]>('GET_TEAM_LEADER_BOARD');
