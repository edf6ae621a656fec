import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import ContactSupportContainer from '@/features/verification/contact-support';
import { translate } from '@/i18n';
import { stateGo } from '@/navigation';
import { isWeb } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { Loading } from '@/ui/classic/Loading';
import { HeaderBackButton } from '@/ui/kit/HeaderBackButton';
import { VText } from '@/ui/kit/VText';
import { CampaignReferralList } from '../referral-list/CampaignReferralList';
import { selectReferralProgramCampaign, selectReferralProgramLoading } from '../slice';
import { FriendsAndEarning } from './FriendsAndEarning';

/** Whom the user has brought, and what came of it: by the country's campaign where one runs. */
export function FriendsPage() {
  const dispatch = useDispatch();
  const loading = useSelector(selectReferralProgramLoading);
  const campaign = useSelector(selectReferralProgramCampaign);
  const list = campaign ? <CampaignReferralList campaign={campaign} /> : <FriendsAndEarning />;
  return (
    <Container>
      <View style={styles.page}>
        <HeaderBackButton onPress={() => void dispatch(stateGo({ type: 'root.referral_program' }))} />
        {isWeb && (
          <VText type="h3" heading={1}>
            {translate('referral_friend_list')}
          </VText>
        )}
        {loading ? <Loading /> : list}
        <ContactSupportContainer />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingVertical: 16 } });
