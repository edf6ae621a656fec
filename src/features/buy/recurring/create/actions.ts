/*
 * Carries a new plan to the routine that posts it, then the saved schedule or a bare failure back
 * to the slice, which keeps the new id until it is cleared.
 */
import { action } from '@/core/store/action';
import type { RecurringBuySchedule, SchedulePlan } from '../records';

const type = (name: string) => `vantorix/recurring-buy/${name}`;

export const createRecurringBuySchedule = action<SchedulePlan>(type('CREATE_RECURRING_BUY_SCHEDULE'));
export const createRecurringBuyScheduleSuccess = action<RecurringBuySchedule>(
  type('CREATE_RECURRING_BUY_SCHEDULE_SUCCESS'),
);
export const createRecurringBuyScheduleError = action(type('CREATE_RECURRING_BUY_SCHEDULE_ERROR'));
export const clearRecurringBuyScheduleCreatedId = action(type('CLEAR_RECURRING_BUY_SCHEDULE_CREATED_ID'));
