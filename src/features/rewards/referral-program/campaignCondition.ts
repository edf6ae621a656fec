import { DAYS_TO_TRADE, type ReferralProgramCampaign } from './records';

/** What a friend has to do for the reward: the text that promises it ends in `proof`. */
export const campaignCondition = ({
  kyc_level,
  trade_volume_target1_required_trade_volume_in_usdt: volume,
}: ReferralProgramCampaign) => ({
  proof: kyc_level ?? ('campaign' as const),
  volume,
  days: DAYS_TO_TRADE,
});
