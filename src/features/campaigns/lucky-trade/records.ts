import type { Amount } from '@/core/amounts';

/** Campaigns whose gifts have pictures and words of their own. */
export const CAMPAIGN_TYPES = { SELL_IN_MAY: 'sell_in_may' } as const;
export type CampaignType = (typeof CAMPAIGN_TYPES)[keyof typeof CAMPAIGN_TYPES];

/** What came of a trade or a payment that took part in a draw. */
export interface LuckyTradeInfo {
  gift_type: 'coin_gift' | 'good_luck' | 'trade_more';
  /** What was won, in `currency`. */
  amount: Amount;
  /** Lower case. */
  currency: string;
  campaign_name: string;
  campaign_end_date: string;
  /** From which volume on a trade takes part. */
  campaign_min_volume_usdt: Amount;
}
