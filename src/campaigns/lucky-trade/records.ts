import type { Amount } from '@/core/amounts';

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
