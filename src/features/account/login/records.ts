import type { Amount } from '@/core/amounts';

/** Who sent a newcomer. While a campaign runs, also what the newcomer is given for trading. */
export type ReferralJoinData = {
  referral_code?: string;
  coin_gift_ref?: string;
  /** The mining room into which the newcomer is invited. */
  room_id?: string;
  referrer_username?: string;
  coin_currency?: string;
  trade_volume_target1_amount?: Amount;
};

/** A mailed link that signs nobody in before its reader has said so. */
export interface LoginLink {
  login_token: string;
  /** Whose it is: a username, or the address of somebody new. */
  account_name?: string;
  /** Why it signs nobody in any more. */
  problem?: string;
}
