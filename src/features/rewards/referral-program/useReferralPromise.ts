import { useSelector } from 'react-redux';
import { multiply } from '@/core/amounts/decimals';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { campaignCondition } from './campaignCondition';
import { rewardText } from './rewardText';
import { selectIsCampaignKnown, selectReferralProgramCampaign } from './slice';

/**
 * What an invitation brings here at present, and on which condition: as the exchange says it, never more. Nothing until
 * it has said whether a campaign runs: where one does, no fees are shared.
 */
export function useReferralPromise(): string | undefined {
  const isKnown = useSelector(selectIsCampaignKnown);
  const campaign = useSelector(selectReferralProgramCampaign);
  const percentage = multiply(useServerEnv('referral_bonus_ratio', 0), 100);
  if (!isKnown) return;
  if (!campaign) return translate('referral_promise_share', { percentage });
  const { coin_currency: coin } = campaign;
  const { proof, ...condition } = campaignCondition(campaign);
  return translate(`referral_promise_${proof}`, {
    forYou: rewardText(campaign.trade_volume_target1_amount_for_referrer, coin),
    forFriend: rewardText(campaign.trade_volume_target1_amount, coin),
    ...condition,
  });
}
