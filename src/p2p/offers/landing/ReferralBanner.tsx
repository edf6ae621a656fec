/*
 * Shows one of two referral banners while a campaign is in the store, chosen by whether the reader
 * is an invited friend whose reward is still pending.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useIsLoggedIn } from '@/core/session';
import { ProductBanner } from '@/rewards/product-banner';
import { selectReferralCampaignSummary, selectReferralProgramCampaign } from '@/rewards/referral-program';
import { Container } from '@/ui/base/Container';

/** Where a campaign runs, the market tells of it: to invite friends, or to get the own reward first. */
export function ReferralBanner() {
  const campaign = useSelector(selectReferralProgramCampaign);
  const summary = useSelector(selectReferralCampaignSummary);
  const isLoggedIn = useIsLoggedIn();
  // For members the banner waits until the summary has arrived; otherwise an invited friend would
  // first see the banner for referrers. A count of 0 is known too, only undefined is not.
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
