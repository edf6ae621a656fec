/*
 * Shows the campaign's results from its summary: the amount earned, the friends who traded and
 * those still waiting. If the user was invited too, their own reward stands above.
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
  const summary = useCampaignSummary(campaign);
  // The defaults show zeros until the summary has its fields. They stand in for `undefined` only,
  // not for `null`.
  const { number_of_pending_referees = 0, number_of_processed_referees = 0, earned_amount = '0' } = summary;
  // Absent for a user who was not invited, and then `OwnReward` is left out.
  const own = summary.current_user_as_referee_operation;
  return (
    <>
      {own && <OwnReward campaign={campaign} operation={own} />}
      <Results earned={rewardText(earned_amount, campaign.coin_currency)}>
        <Fact label={translate('referral_friends_traded')}>{String(number_of_processed_referees)}</Fact>
        <Fact label={translate('referral_friends_waiting')}>{String(number_of_pending_referees)}</Fact>
      </Results>
    </>
  );
}
