/*
 * Chooses between two lists of friends by the referral campaign in the store: CampaignReferralList
 * when there is one, FriendsAndEarning when there is none. The refresh function in index.ts tests
 * the same selector, so both must change together or a refresh would reload the list that is not
 * on screen.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import ContactSupportContainer from '@/features/verification/contact-support';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { Loading } from '@/ui/classic/Loading';
import { CampaignReferralList } from '../referral-list/CampaignReferralList';
import { selectReferralProgramCampaign, selectReferralProgramLoading } from '../slice';
import { FriendsAndEarning } from './FriendsAndEarning';

/** Whom the user has brought, and what came of it: by the country's campaign where one runs. */
export function FriendsPage() {
  const loading = useSelector(selectReferralProgramLoading);
  const campaign = useSelector(selectReferralProgramCampaign);
  // Creating the element does not mount it. While loading is true neither list runs its hooks, so
  // nothing is requested for a list that the campaign may yet replace.
  const list = campaign ? <CampaignReferralList campaign={campaign} /> : <FriendsAndEarning />;
  return (
    <Container>
      <PageHead keepsTitles title={translate('referral_friend_list')} back={{ type: 'root.referral_program' }} />
      <View style={styles.page}>
        {loading ? <Loading /> : list}
        <ContactSupportContainer />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ page: { gap: 16 } });
