/**
 * Base path of the schedule requests, to which an id and an action can be appended.
 */
export const SCHEDULES_PATH = '/api/v1/recurring_buy_schedules';
