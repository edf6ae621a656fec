/*
 * Registers the watcher for today's achievements, without any slice.
 */
import type { Feature } from '@/core/store';
import { watchFiatAgencyTodayAchievements } from './routine';

export const todayAchievementsFeature: Feature = { routines: { watchFiatAgencyTodayAchievements } };
