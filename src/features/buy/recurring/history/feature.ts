/*
 * Bundles the state of the buying history with the saga that fills it.
 */
import type { Feature } from '@/core/store';
import { watchRecurringBuyHistory } from './routine';
import { recurringBuyHistory } from './slice';

export const buyingHistoryFeature: Feature = {
  slices: [recurringBuyHistory],
  routines: { watchRecurringBuyHistory },
};
