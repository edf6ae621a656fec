import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Icon } from '@/ui/classic/Icon';
import { VText } from '@/ui/kit/VText';
import { IntegrationGuide } from './IntegrationGuide';
import { MerchantSettings } from './MerchantSettings';

export const MerchantDashboardHeading = memo(function MerchantDashboardHeading() {
  return (
    <View style={styles.heading}>
      <View style={styles.line}>
        <Icon icon="merchant-charge" size={36} />
        {/* The phone's header is the page's heading. */}
        <VText heading={isNativeApp ? 2 : 1} type="h3" style={styles.title}>
          {translate(isNativeApp ? 'merchant_your_shop' : 'merchant')}
        </VText>
        <MerchantSettings />
      </View>
      <IntegrationGuide />
    </View>
  );
});

const styles = StyleSheet.create({
  heading: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
