/*
 * Explains in numbered steps how an invitation leads to a reward. The steps are built as title and
 * text pairs from the campaign, the user and the promise, then numbered by their place in the
 * array. A campaign can add a step of proof at the front and sets the friend's condition; without
 * one, general wording is used.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';
import { disc } from '@/ui/base/disc';
import { Card } from '@/ui/kit/Card';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { getCurrentStep, hasKycStep, ownProof } from '../../reward-guides';
import { DAYS_TO_TRADE, type ReferralProgramCampaign } from '../records';
import { SwapsCount } from '../SwapsCount';
import { selectReferralProgramCampaign } from '../slice';
import { useReferralPromise } from '../useReferralPromise';

/**
 * Words what the friend must do. Without a kyc_level it is trading alone. Otherwise the level
 * picks the translation: 'phone_verified' leads to
 * what_your_friend_need_to_do_kyc_level_1_description, and every other level to the same key with
 * 2.
 */
function conditionOf({
  kyc_level,
  trade_volume_target1_required_trade_volume_in_usdt: volume,
}: ReferralProgramCampaign) {
  if (!kyc_level) return translate('they_need_to_trade', { value: volume, days: DAYS_TO_TRADE });
  const level = kyc_level === 'phone_verified' ? 1 : 2;
  return translate(`what_your_friend_need_to_do_kyc_level_${level}_description`, {
    days: DAYS_TO_TRADE,
    requiredTradeVolumeInUsdt: volume,
  });
}

/**
 * The title also serves as the React key, so no two steps of one list may share a title.
 */
type Step = [title: string, text: string];

/** Some campaigns pay only those who have proven who they are, also for friends. Nothing for whoever has. */
function proofStep(
  { kyc_level: kycLevel, skip_referrer_kyc: skipReferrerKyc }: ReferralProgramCampaign,
  user?: CurrentUserRecord,
): Step[] {
  // Asks the reward guide's own functions from the side of the one who invites. The summary is
  // left empty, so the answer rests on the campaign's rules and the user's level.
  const standing = { kycLevel, skipReferrerKyc, userRole: 'referrer', campaignSummary: {} } as const;
  // No step if the campaign asks for no proof here, or if the guide already places the user beyond
  // step 1.
  if (!hasKycStep(standing) || getCurrentStep({ ...standing, userLevel: user?.level }) > 1) return [];
  const { title, todo } = ownProof(kycLevel, user);
  return [[title, todo]];
}

/** The way from the link to the reward, with everything that it depends on. */
export function HowToJoin() {
  const campaign = useSelector(selectReferralProgramCampaign);
  const promise = useReferralPromise();
  const user = useCurrentUser();
  // The last step is the promise itself, so without it the whole card is left out. The return must
  // stay below the hooks, which React needs in the same order on every render.
  if (!promise) return null;
  const condition = campaign ? conditionOf(campaign) : translate('referral_step_join_text');
  // Order is what the user reads as numbers. A campaign with proof outstanding gives proof 1,
  // share 2, trade 3, reward 4; without a campaign it is share 1, join 2, reward 3.
  const steps: Step[] = [
    ...(campaign ? proofStep(campaign, user) : []),
    [translate('referral_step_share'), translate('referral_step_share_text')],
    [translate(campaign ? 'referral_step_trade' : 'referral_step_join'), condition],
    [translate('referral_step_reward'), promise],
  ];
  return (
    <Card size="xl" testID="referral-how" style={styles.card}>
      <VText type="h4" heading={2}>
        {translate('referral_how')}
      </VText>
      {steps.map(([title, text], index) => (
        <View key={title} style={styles.step}>
          <View style={[disc(32), styles.number]}>
            <VText bold color="white">
              {index + 1}
            </VText>
          </View>
          <View style={styles.words}>
            <VText type="h6">{title}</VText>
            <VText color="text600">{text}</VText>
          </View>
        </View>
      ))}
      {campaign ? (
        <SwapsCount campaign={campaign} />
      ) : (
        <VText color="text600">{translate('new_referral_terms_2')}</VText>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  step: { flexDirection: 'row', gap: 12 },
  number: { backgroundColor: COLORS.primaryA },
  words: { flex: 1, gap: 4 },
});
