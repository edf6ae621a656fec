/*
 * Bundles the slice and the saga watcher of the status change for registration with the store.
 */
import type { Feature } from '@/core/store';
import { watchRecurringBuyScheduleStatusUpdating } from './routine';
import { recurringBuyScheduleStatusUpdating } from './slice';

export const statusUpdatingFeature: Feature = {
  slices: [recurringBuyScheduleStatusUpdating],
  routines: { watchRecurringBuyScheduleStatusUpdating },
};
