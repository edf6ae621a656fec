import type { Amount } from '@/core/amounts';

/** A pot, from which a part of each swap that is large enough comes back. */
export interface CashbackCampaign {
  id: number;
  title: string;
  cashback_percentage: Amount;
  min_volume_usdt: Amount;
  remaining_amount: Amount;
  /** Lower case. */
  coin_currency: string;
  /** ISO 8601. */
  end_date: string;
}
