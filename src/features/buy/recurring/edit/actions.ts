import { action } from '@/core/store/action';
import type { RecurringBuySchedule, SchedulePlan } from '../records';

/** The page that shows a schedule and the one that changes it ask for it alike. */
export { fetchScheduleDetail as fetchScheduleItemToEdit } from '../details/actions';

const type = (name: string) => `vantorix/recurring-buy/${name}`;

export const editRecurringBuySchedule = action<SchedulePlan & { id: number }>(type('EDIT_RECURRING_BUY_SCHEDULE'));
export const editRecurringBuyScheduleSuccess = action<RecurringBuySchedule>(
  type('EDIT_RECURRING_BUY_SCHEDULE_SUCCESS'),
);
export const editRecurringBuyScheduleError = action(type('EDIT_RECURRING_BUY_SCHEDULE_ERROR'));
export const clearRecurringBuyScheduleEdittedId = action(type('CLEAR_RECURRING_BUY_SCHEDULE_EDITTED_ID'));
