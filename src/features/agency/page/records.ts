import type { Amount } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';

/** What all agents of a country do together. */
export interface AgencyStatistics {
  agents: number;
  deposit_volume: Amount;
  withdrawal_volume: Amount;
  fiat_currency: string;
}

/** What an agent earned with their offers during the last days. */
export interface EarningSummary {
  earned_amount: Amount;
  days: number;
  fiat_currency: string;
}

/** What an agent gets in a month beside what their offers bring. */
export interface MonthRecord {
  total_extra_bonus?: number;
  fiat_currency?: string;
  reasons_for_extra_bonus?: BonusReason[];
}

export interface BonusReason {
  /** "manual_add": given by hand. "cancel_rate": for cancelling less than others. */
  key: string;
  bonus: number;
  /** How many trades the agent cancels, and agents do on average; in per cent. */
  rate?: number;
  avg_rate?: number;
}

export interface AgencyOverview {
  this_month: MonthRecord;
  last_month: MonthRecord;
}

/** What an agent did for others in some time, and the points for it. Amounts are in `fiat_currency`. */
export interface IncomeRecord {
  fiat_currency: string;
  supported_deposit_amount: number;
  supported_withdrawal_amount: number;
  supported_deposit_count: number;
  supported_withdrawal_count: number;
  p2p_fiat_deposit_amount_per_one_point: number;
  p2p_fiat_withdrawal_amount_per_one_point: number;
  p2p_fixed_point_for_one_fiat_deposit: number;
  p2p_fixed_point_for_one_fiat_withdrawal: number;
}

export interface TodayAchievements extends IncomeRecord {
  earned_amount: Amount;
  /** Among the agents of the country, by points; absent before the first ones. */
  rank?: number;
}

export type IncomePeriod = 'day' | 'week' | 'month';

/** What one day, week or month brought. It ends where the next one begins. */
export interface IncomeEntry {
  id: number;
  from_timestamp: number;
  to_timestamp: number;
  earned_amount: Amount;
  fiat_currency: string;
  points: number;
}

export interface IncomePage {
  incomes: IncomeEntry[];
  meta: PagingMeta;
}
