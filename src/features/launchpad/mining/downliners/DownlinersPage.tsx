import { StyleSheet, View } from 'react-native';
import { ContactSupportV2 } from '@/features/verification/contact-support';
import { translate } from '@/i18n';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { DownlinersBackBar } from './DownlinersBackBar';
import { DownlinersTierBlock } from './DownlinersTierBlock';

export const DownlinersPage = () => (
  <ContainerCompact>
    <View style={styles.page}>
      <DownlinersBackBar />
      <View style={styles.box}>
        <VText heading={PAGE_HEADING} bold size={24}>
          {translate('referral_friend_list')}
        </VText>
      </View>
      <DownlinersTierBlock />
      <ContactSupportV2 />
    </View>
  </ContainerCompact>
);

const styles = StyleSheet.create({
  page: { gap: 24, paddingVertical: 16 },
  box: { padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
});
