import { multiply } from '@/core/amounts';
import { rewardText } from '../referral-program';
import type { ReferralCampaignSummary, ReferralProgramCampaign } from '../referral-program/records';
import type { UserRole } from '../reward-guides/records';

/** What the country's campaign has promised the user in this coin: for inviting friends, and for having come as one. */
export function waitingRewards(
  currency: string,
  campaign: ReferralProgramCampaign | null,
  summary: Partial<ReferralCampaignSummary>,
): { role: UserRole; amount: string }[] {
  if (campaign?.coin_currency !== currency) return [];
  const friends = summary.number_of_pending_referees;
  const { trade_volume_target1_amount_for_referrer: forEach, trade_volume_target1_amount: own } = campaign;
  return [
    ...(friends ? [{ role: 'referrer' as const, amount: rewardText(multiply(friends, forEach), currency) }] : []),
    ...(summary.current_user_as_referee_operation?.status === 'pending'
      ? [{ role: 'referee' as const, amount: rewardText(own, currency) }]
      : []),
  ];
}
