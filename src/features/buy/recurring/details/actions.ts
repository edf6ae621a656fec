/*
 * Tells of one schedule being asked for, arriving, failing or changing; the slices of the details
 * and edit pages both follow these through onFetched.
 */
import { action } from '@/core/store/action';
import type { RecurringBuySchedule } from '../records';

const type = (name: string) => `vantorix/recurring-buy/schedule-detail/${name}`;

/**
 * The id may be text, as a route gives it, or a number.
 */
export const fetchScheduleDetail = action<{ id?: number | string; refreshingScreen?: string }>(
  type('FETCH_SCHEDULE_DETAIL'),
);
export const fetchScheduleDetailSuccess = action<{ schedule: RecurringBuySchedule }>(
  type('FETCH_SCHEDULE_DETAIL_SUCCESS'),
);
export const fetchScheduleDetailError = action<{ error: string }>(type('FETCH_SCHEDULE_DETAIL_ERROR'));
/** It stands differently now. */
export const onUpdateScheduleDetail = action<Partial<RecurringBuySchedule>>(type('ON_UPDATE_SCHEDULE_DETAIL'));
