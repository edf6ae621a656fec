/*
 * Shows the campaign's results for a logged-in user, all taken from one summary that
 * useCampaignSummary provides. The user's own reward card comes first if the summary has an
 * operation in which they are the invited one. Below it, Results gets the earnings, the two counts
 * of friends and the load function for trying again.
 */
import { translate } from '@/i18n';
import { Fact } from '@/ui/shared/Facts';
import type { ReferralProgramCampaign } from '../records';
import { rewardText } from '../rewardText';
import { useCampaignSummary } from '../useCampaignSummary';
import { OwnReward } from './OwnReward';
import { Results } from './Results';

/** How the user stands in the campaign, as one who invites and as one who was invited. */
export function CampaignOverview({ campaign }: { campaign: ReferralProgramCampaign }) {
  const { summary, error, load } = useCampaignSummary(campaign);
  // Undefined while there is no summary, and also when the summary holds no such operation; the
  // card is left out in both cases.
  const own = summary?.current_user_as_referee_operation;
  return (
    <>
      {own && <OwnReward campaign={campaign} operation={own} />}
      <Results
        loaded={summary}
        error={error}
        onReload={load}
        earned={rewardText(summary?.earned_amount, campaign.coin_currency)}
      >
        <Fact label={translate('referral_friends_traded')}>{String(summary?.number_of_processed_referees)}</Fact>
        <Fact label={translate('referral_friends_waiting')}>{String(summary?.number_of_pending_referees)}</Fact>
      </Results>
    </>
  );
}
