/*
 * Shows two figures of the campaign's summary side by side: what was earned, in the campaign's
 * coin, and how many friends are pending. Without a summary it renders nothing, so that figures
 * not yet known don't look like zero.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import type { ReferralProgramCampaign } from '../records';
import { rewardText } from '../rewardText';
import { useCampaignSummary } from '../useCampaignSummary';

/** What the friends have brought together. */
export function ReferralListHeader({ campaign }: { campaign: ReferralProgramCampaign }) {
  // Only the summary is read here, so the card has no spinner and no error message of its own.
  const { summary } = useCampaignSummary(campaign);
  if (!summary) return null; // the list below says how it stands friend by friend
  return (
    <Card>
      <View style={styles.row}>
        <View style={styles.fact}>
          <VText color="text500">{translate('referral_earned')}</VText>
          <VText type="h4">{rewardText(summary.earned_amount, campaign.coin_currency)}</VText>
        </View>
        <View style={styles.fact}>
          <VText color="text500">{translate('referral_friends_waiting')}</VText>
          <VText type="h4">{summary.number_of_pending_referees}</VText>
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 24 },
  fact: { flex: 1, gap: 4 },
});
