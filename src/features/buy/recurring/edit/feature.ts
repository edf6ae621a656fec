/*
 * Joins the edit page's slice with the routine that fetches and saves its schedule.
 */
import type { Feature } from '@/core/store';
import { watchrecurringBuyScheduleEdit } from './routine';
import { recurringBuyScheduleEdit } from './slice';

export const scheduleEditFeature: Feature = {
  slices: [recurringBuyScheduleEdit],
  routines: { watchRecurringBuyScheduleEdit: watchrecurringBuyScheduleEdit },
};
