import type { Amount } from '@/core/amounts';

/** Who sent a newcomer. While a campaign runs, also what the newcomer is given for trading. */
export type ReferralJoinData = {
  referral_code?: string;
  coin_gift_ref?: string;
  referrer_username?: string;
  coin_currency?: string;
  trade_volume_target1_amount?: Amount;
};
