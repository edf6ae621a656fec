/*
 * Joins the slice that remembers how a creation stands with the routine that carries it out.
 */
import type { Feature } from '@/core/store';
import { watchRecurringBuyScheduleCreate } from './routine';
import { recurringBuyScheduleCreate } from './slice';

export const scheduleCreateFeature: Feature = {
  slices: [recurringBuyScheduleCreate],
  routines: { recurringBuyScheduleCreate: watchRecurringBuyScheduleCreate },
};
