import type { Amount } from '@/core/amounts';

/** What the exchange gives for a first trade. */
export interface FirstTradeBonusCampaign {
  /** Of the worth of that trade. */
  bonus_percentage?: Amount;
  /** The most that it can be. */
  max_bonus_amount: Amount;
  /** In lower case. */
  coin_currency: string;
}
