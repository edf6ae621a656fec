/*
 * Greets visitors with a product banner, a headline and a line about speed. It takes no props and
 * reads no state of its own; whether it is shown at all is decided by the web layout.
 */
import { StyleSheet, View } from 'react-native';
import { ProductBanner } from '@/features/rewards/product-banner';
import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

/** What somebody who was never here can expect. */
export const LandingPageBanner = withComponentMemo(
  () => (
    <View style={styles.banner}>
      <ProductBanner type="express" />
      <VText type="d4">{translate('buy_sell_crypto_directly_with_vantorix')}</VText>
      <View style={styles.line}>
        <Icon name="lightning" size={24} color="primaryA" />
        <VText type="l3">{translate('excellent_speed_secured_transaction')}</VText>
      </View>
    </View>
  ),
  'LandingPageBanner',
);

/**
 * The height is a minimum, so text that wraps makes the box grow. With 24 of padding above and
 * below, 200 leaves at least 152 for the content.
 */
const styles = StyleSheet.create({
  banner: { justifyContent: 'center', gap: 12, minHeight: 200, padding: 24 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
