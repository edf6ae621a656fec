import { action } from '@/core/store/action';
import type { RecurringBuySchedule, ScheduleChange } from '../records';

const type = (name: string) => `vantorix/recurring-buy/schedule/status-updating/${name}`;

/** Asks the user whether they mean it. */
export const confirmUpdateStatus = action<{ schedule: RecurringBuySchedule; action: ScheduleChange }>(
  type('CONFIRM_UPDATE_STATUS'),
);
export const updateStatus = action<{ id: number; action: ScheduleChange }>(type('UPDATE_STATUS'));
export const updateStatusFailed = action(type('UPDATE_STATUS_FAILED'));
/** It was done, or the user left it as it is. */
export const onUpdateStatusCompleted = action(type('ON_UPDATE_STATUS_COMPLETED'));
