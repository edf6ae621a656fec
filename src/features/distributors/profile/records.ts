import type { Amount } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';
import type { MlmLesson } from '../learn-and-earn/records';

/** What a level asks for, and what it brings. */
export interface DistributorLevelRecord {
  level: number;
  /** Of what we earn from one's own network. */
  commission_percentage: number;
  /** Own and of the network, in one month. */
  profit_value: number;
}

/** One month of a distributor. */
export interface MlmProfile {
  /** The first month in which there is anything to see, by its first day: "2026-01-01". */
  earliest_month_in_history?: string;
  /** The present month, as the server counts it. */
  current_month: string;
  referrer: { username: string } | null;
  referrer_editable: boolean;
  level: number;
  /** Gets commission for this month. */
  qualified: boolean;
  profit_value: number;
  /** From how much on a month brings commission. */
  qualified_profit_value: number;
  commission_percentage: number;
  /** In US dollars. */
  estimated_pool_commission: Amount;
  referrals_in_month_count: number;
  levels: DistributorLevelRecord[];
}

/** Somebody whom the distributor has brought into the network, in one month. */
export interface DirectDistributor {
  user_id: number;
  username: string;
  profit_value: number;
  total_profit_value: number;
  mlm_level?: number;
  mlm_level_on_last_month?: number;
  /** By its first day: "2026-05-01". */
  month?: string;
}

export interface DirectDistributorsPage {
  direct_distributors: DirectDistributor[];
  meta: PagingMeta;
}

/** The lesson that a distributor has still to take before they get any commission. */
export type PendingLesson = Pick<MlmLesson, 'id' | 'title' | 'mlm_course_id'>;
