/*
 * Defines the request for today's achievements; its answer goes to the callback in the payload,
 * not into a further action.
 */
import type { Callback } from '@/core/http';
import { action } from '@/core/store/action';
import type { TodayAchievements } from '../records';

export interface TodayAchievementsRequest {
  callback?: Callback<TodayAchievements>;
}

export const loadTodayAchievements = action<TodayAchievementsRequest>(
  'vantorix/fiat-agency/today-achievements/LOAD_TODAY_ACHIEVEMENTS',
);
