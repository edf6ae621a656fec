import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useIsLoggedIn } from '@/core/session';
import { ProductBanner } from '@/features/rewards/product-banner';
import {
  selectReferralCampaignSummary,
  selectReferralProgramCampaign,
  useOnReward,
} from '@/features/rewards/referral-program';
import { fetchReferralCampainSummary } from '@/features/rewards/referral-program/actions';
import { Container } from '@/ui/base/Container';

/** Where a campaign runs, the market tells of it: to invite friends, or to get the own reward first. */
export function ReferralBanner() {
  const dispatch = useDispatch();
  const campaign = useSelector(selectReferralProgramCampaign);
  const summary = useSelector(selectReferralCampaignSummary);
  const isLoggedIn = useIsLoggedIn();
  // A reward that has arrived is promised no longer.
  useOnReward(campaign?.coin_currency ?? 'usdt', () => {
    if (campaign) dispatch(fetchReferralCampainSummary.request({ campaignId: campaign.id }));
  });
  const isKnown = !isLoggedIn || summary.number_of_pending_referees !== undefined;
  if (!campaign || !isKnown) return null;
  const isInvited = isLoggedIn && summary.current_user_as_referee_operation?.status === 'pending';
  return (
    <Container>
      <View style={styles.place}>
        <ProductBanner type={isInvited ? 'referee' : 'referrer'} />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ place: { marginTop: 24 } });
