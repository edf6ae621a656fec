/*
 * Defines the actions that link the page, which asks, with the routine, which answers, and the
 * slice.
 */
import { action } from '@/core/store/action';
import type { RaceAnswer } from './records';

const type = (name: string) => `vantorix/gameFriendshipRace/GET_PROGRESS__${name}`;

export const getProgress = {
  request: action(type('REQUEST')),
  requestSuccess: action<RaceAnswer>(type('REQUEST_SUCCESS')),
  requestFailure: action(type('REQUEST_FAILURE')),
};
