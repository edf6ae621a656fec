import { translate } from '@/i18n';
import { DAYS_TO_TRADE, type ReferralProgramCampaign } from './records';

/** What a friend has to do for the reward, for the texts that promise it. */
export const campaignCondition = ({
  kyc_level,
  trade_volume_target1_required_trade_volume_in_usdt: volume,
}: ReferralProgramCampaign) => ({
  proof: kyc_level ? translate(`referral_condition_${kyc_level}`) : '',
  volume,
  days: DAYS_TO_TRADE,
});
