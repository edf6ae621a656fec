import type { Amount } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';

export type RepeatFrequency = 'daily' | 'weekly' | 'monthly';

/** How schedules stand; the server is asked for a list by the same words. */
export const SCHEDULE_SCOPES = { ongoing: 'ongoing', paused: 'paused', cancelled: 'cancelled' } as const;
export type ScheduleScope = keyof typeof SCHEDULE_SCOPES;

/** What the server can be asked to do with a schedule. */
export type ScheduleChange = 'pause' | 'resume' | 'cancel';

/** What its user decides about a recurring buy. */
export interface SchedulePlan {
  /** The money that pays, in lower case: "vnd". */
  source_coin: string;
  destination_coin: string;
  /** Spent each time. */
  repeat_source_amount: Amount;
  repeat_frequency: RepeatFrequency;
  /** 0 is Sunday. Only of a weekly one. */
  day_of_week?: number;
  /** 1 to 28, which every month has. Only of a monthly one. */
  day_of_month?: number;
  /** 0 to 23. It and the day are read from the clocks and calendars of `time_zone`, also when those change. */
  hour: number;
  /** "Asia/Kolkata" */
  time_zone: string;
}

export interface RecurringBuySchedule extends SchedulePlan {
  id: number;
  scope: ScheduleScope;
  total_source_amount: Amount;
  total_destination_amount: Amount;
  /** Unix seconds; nothing while it does not run. */
  next_run_at_timestamp: number | null;
  /** Why the exchange paused it, in words for its user. */
  status_explanation?: string | null;
}

/** Newest first. */
export interface SchedulePage {
  recurring_buy_schedules: RecurringBuySchedule[];
  meta: PagingMeta;
}

/** One buy of a schedule. */
export interface RecurringBuyRecord {
  id: number;
  ref: string;
  /** The order through the pools that it was. */
  amm_order_ref: string;
  source_coin: string;
  source_amount: Amount;
  destination_coin: string;
  destination_amount: Amount;
  /** Unix seconds. */
  updated_at_timestamp: number;
}

/** Newest first. */
export interface RecurringBuyRecords {
  records: RecurringBuyRecord[];
  meta: PagingMeta;
}
