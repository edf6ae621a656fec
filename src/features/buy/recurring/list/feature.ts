/*
 * Bundles the state of the schedules list with the saga that serves it.
 */
import type { Feature } from '@/core/store';
import { watchRecurringBuySchedulesList } from './routine';
import { recurringBuySchedulesList } from './slice';

export const schedulesListFeature: Feature = {
  slices: [recurringBuySchedulesList],
  routines: { watchRecurringBuySchedulesList },
};
