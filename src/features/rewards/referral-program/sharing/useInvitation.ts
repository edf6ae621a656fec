import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { campaignCondition } from '../campaignCondition';
import { rewardText } from '../rewardText';
import { selectReferralProgramCampaign } from '../slice';

/** What the friend reads beside the link: with what waits for them, and on which condition. */
export function useInvitation(): string {
  const campaign = useSelector(selectReferralProgramCampaign);
  if (!campaign) return translate('referral_message');
  const { proof, ...condition } = campaignCondition(campaign);
  return translate(`referral_message_${proof}`, {
    reward: rewardText(campaign.trade_volume_target1_amount, campaign.coin_currency),
    ...condition,
  });
}
