/*
 * Frames the list of friends as a page, with a head that leads back to the coin's page and the
 * support contact underneath. The list loads itself from within DownlinersTierBlock, so nothing is
 * passed down here.
 */
import { StyleSheet, View } from 'react-native';
import { ContactSupportV2 } from '@/features/verification/contact-support';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { chainCoinPage } from '../chainCoinPage';
import { DownlinersTierBlock } from './DownlinersTierBlock';

export const DownlinersPage = () => (
  <ContainerCompact>
    <PageHead keepsTitles title={translate('kovra_downliners')} back={chainCoinPage} />
    <View style={styles.page}>
      <DownlinersTierBlock />
      <ContactSupportV2 />
    </View>
  </ContainerCompact>
);

const styles = StyleSheet.create({
  page: { gap: 12 },
});
