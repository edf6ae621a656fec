/*
 * Lays out the reward center page under the `reward_center` feature toggle: a banner, then the
 * header with tabs and code field above the list of vouchers. It passes no data between them; the
 * header sends tab changes and new codes to the store.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { FeatureToggleGuard } from '../FeatureToggleGuard';
import { HeaderSection } from '../HeaderSection';
import { HeaderContainer } from './HeaderContainer';
import { RewardCenterVoucherList } from './list/RewardCenterVoucherList';

/** The user's vouchers, and the field for the code of another one. */
export const RewardCenterContainer = () => (
  <FeatureToggleGuard feature="reward_center">
    <HeaderSection
      title={translate('reward_center')}
      description={translate('reward_center_description')}
      picture="/reward-center-banner-background.webp"
    />
    <Container>
      <View style={styles.page}>
        <HeaderContainer />
        <RewardCenterVoucherList />
      </View>
    </Container>
  </FeatureToggleGuard>
);

const styles = StyleSheet.create({ page: { gap: 24, paddingVertical: 32 } });
