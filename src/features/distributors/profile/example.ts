/*
 * Builds complete sample records, so that a caller names just the fields that matter to the case
 * at hand.
 */
import type { DirectDistributor, MlmProfile } from './records';

/**
 * The given fields are spread last and win: mlmProfile({ qualified: true }) still has level 2 and
 * 64 of 100.
 */
export const mlmProfile = (fields: Partial<MlmProfile> = {}): MlmProfile => ({
  earliest_month_in_history: '2026-01-01',
  current_month: '2026-03-01',
  referrer: { username: 'thanhle' },
  referrer_editable: false,
  level: 2,
  qualified: false,
  profit_value: 64,
  qualified_profit_value: 100,
  commission_percentage: 12.5,
  estimated_pool_commission: '1250.5',
  referrals_in_month_count: 12,
  levels: [
    { level: 1, commission_percentage: 9, profit_value: 100 },
    { level: 2, commission_percentage: 12.5, profit_value: 300 },
  ],
  ...fields,
});

/**
 * Its month is the one before the profile's current_month.
 */
export const directDistributor = (fields: Partial<DirectDistributor> = {}): DirectDistributor => ({
  user_id: 11,
  username: 'minhanh',
  profit_value: 1200,
  total_profit_value: 3400,
  mlm_level: 2,
  mlm_level_on_last_month: 1,
  month: '2026-02-01',
  ...fields,
});
