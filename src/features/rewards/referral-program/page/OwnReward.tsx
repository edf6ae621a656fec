/*
 * Shows an invited user their own reward in a campaign. While it is pending, the card holds the
 * promised amount, the trading done so far, a progress bar and a button to the guide; once
 * processed, just the title remains. The figures come from the operation, the kind of proof and
 * the days from the campaign.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { ProgressBar } from '@/ui/classic/ProgressBar';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { ShowRefereeRewardGuideButton } from '../../reward-guides';
import { campaignCondition } from '../campaignCondition';
import type { ReferralCampaignSummary, ReferralProgramCampaign } from '../records';
import { rewardText } from '../rewardText';
import { SwapsCount } from '../SwapsCount';
import { selectOwnPromise } from '../slice';

interface Props {
  campaign: ReferralProgramCampaign;
  operation: NonNullable<ReferralCampaignSummary['current_user_as_referee_operation']>;
}

/** For whoever was invited: the reward that waits, and how much trading it still takes. */
export function OwnReward({ campaign, operation }: Props) {
  const promised = useSelector(selectOwnPromise);
  const { status, trade_volume_in_usdt: traded } = operation;
  // Taken from the operation and not from the campaign, so that text and bar measure the user
  // against the target recorded for them.
  const required = operation.trade_volume_target1_required_trade_volume_in_usdt;
  const { proof, days } = campaignCondition(campaign);
  // Any other status shows nothing. Those two also complete the translation key of the title, so a
  // new status needs its own words before it is let through.
  if (status !== 'pending' && status !== 'processed') return null;
  // The bar works in percent: 150 traded of 600 required gives 25, while 900 of 600 would give 150
  // and is capped at 100.
  return (
    <Card size="xl" testID="own-referral-reward" style={styles.card}>
      <VText type="h6">{translate(`referral_own_${status}`)}</VText>
      {status === 'pending' && (
        <>
          {promised && <VText bold>{rewardText(promised.amount, promised.coin_currency)}</VText>}
          <VText color="text600">
            {translate(`referral_own_progress_${proof}`, { traded, days, volume: required })}
          </VText>
          <SwapsCount campaign={campaign} />
          <ProgressBar value={Math.min(100, (Number(traded) / Number(required)) * 100)} />
          <ShowRefereeRewardGuideButton />
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 8 } });
