import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { ImageSVG } from '@/ui/classic/ImageSVG';
import { VText } from '@/ui/kit/VText';

/** Why we ask for a number, and who will see it. In the middle of a trade that has to be seen first. */
export const Purpose = ({ forTransaction }: { forTransaction?: boolean }) => (
  <View style={forTransaction && styles.centred}>
    {forTransaction && (
      <View testID="phone-verification-icon">
        <ImageSVG icon="phone-verification" width={100} height={100} />
      </View>
    )}
    <VText type="l3" color="text600" align={forTransaction ? 'center' : undefined}>
      {translate('phone_verification_transaction_purpose')}
    </VText>
  </View>
);

const styles = StyleSheet.create({ centred: { alignItems: 'center', gap: 12 } });
