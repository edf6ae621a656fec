/*
 * Names the events of the list: loading it, the two outcomes, and the live changes between
 * subscribing and unsubscribing.
 */
import { action } from '@/core/store/action';
import type { RecurringBuySchedule, SchedulePage, ScheduleScope } from '../records';

const type = (name: string) => `vantorix/recurring-buy/schedule/list/${name}`;

/** Without a scope it is the one that was loaded last. */
export const loadSchedules = action<
  { page?: number; perPage?: number; scope?: ScheduleScope; refreshingScreen?: string } | undefined
>(type('LOAD_SCHEDULES'));
/**
 * Carries the requested scope next to the answer, because `SchedulePage` itself does not say which
 * scope it holds.
 */
export const loadSchedulesSuccess = action<SchedulePage & { lastFetchedScope: ScheduleScope }>(
  type('LOAD_SCHEDULES_SUCCESS'),
);
export const loadSchedulesError = action<{ message?: string }>(type('LOAD_SCHEDULES_ERROR'));
/**
 * Starts listening on the socket; the listening lasts until `unsubscribeScheduleChanges` is
 * dispatched.
 */
export const subscribeScheduleChanges = action(type('SUBSCRIBE_SCHEDULE_CHANGES'));
export const unsubscribeScheduleChanges = action(type('UNSUBSCRIBE_SCHEDULE_CHANGES'));
/** One stands differently now. */
export const onUpdateSchedule = action<RecurringBuySchedule>(type('ON_UPDATE_SCHEDULE'));
