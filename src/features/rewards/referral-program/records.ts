import type { Amount } from '@/core/amounts';
import type { UserRole } from '../reward-guides/records';

/** What a country gives for invited friends at the moment. */
export interface ReferralProgramCampaign {
  id: number;
  /** The coin in which it is paid out, in lower case. */
  coin_currency: string;
  /** The friend's reward, in that coin, once their trades have reached the volume below. */
  trade_volume_target1_amount: Amount;
  /** The reward of whoever invited them, for each friend. */
  trade_volume_target1_amount_for_referrer: Amount;
  trade_volume_target1_required_trade_volume_in_usdt: Amount;
  /** What both have to prove first; nothing when absent. */
  kyc_level?: 'phone_verified' | 'document_verified';
  /** Whoever invites need not prove anything. */
  skip_referrer_kyc?: boolean;
  /** Swaps that don't count: "btc/usdt,eth/vndk". */
  unsupported_pairs?: string;
  /** Only buying and selling coins for money counts. */
  applicable_for_on_off_ramp_only?: boolean;
}

/** How somebody stands in their country's campaign. */
export interface ReferralCampaignSummary {
  /** Friends who have yet to trade enough, or to prove who they are. */
  number_of_pending_referees: number;
  number_of_processed_referees: number;
  /** What the friends have brought so far, in the campaign's coin. */
  earned_amount: Amount;
  /** Their own way to a reward; absent when nobody invited them. */
  current_user_as_referee_operation?: {
    status: OperationStatus;
    trade_volume_in_usdt: Amount;
    trade_volume_target1_required_trade_volume_in_usdt: Amount;
  };
}

/** "pending" until the friend has done all that the campaign asks, then "processed": the reward is paid. "expired": it took too long. */
type OperationStatus = 'pending' | 'processed' | 'expired' | (string & {});

/** One invited friend in a campaign. */
export interface CoinGiveAwayByStageOperation {
  id: number;
  /** The friend's. */
  username: string;
  status: OperationStatus;
  may_remind_referee_now: boolean;
  /** What the friend brings to whoever invited them. */
  reward_amount: Amount;
  coin_currency: string;
  trade_volume_in_usdt: Amount;
  created_at_timestamp: number;
  expired_at_timestamp: number;
}

/** What invitations have brought where no campaign runs. */
export interface ReferralAccount {
  referees_count: number;
  verified_referees_count: number;
  earnings: { coin_currency: string; amount: Amount }[];
  waiting_rewards: WaitingReward[];
}

/** What was promised and is not paid yet. It is owed also where that campaign has ended, or never ran. */
export interface WaitingReward {
  /** Whether it is for friends whom the user has invited, or for having come as one. */
  role: UserRole;
  coin_currency: string;
  amount: Amount;
}

/** In a campaign, what a friend trades counts for so long. */
export const DAYS_TO_TRADE = 60;
