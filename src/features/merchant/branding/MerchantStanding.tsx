import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

/** Whether we know the business behind the name. Anybody can call themselves a shop. */
export const MerchantStanding = ({ isVerified }: { isVerified: boolean }) => {
  const color = isVerified ? 'green500' : 'yellow500';
  return (
    <View testID="merchant-standing" style={styles.line}>
      <Icon name={isVerified ? 'verified' : 'warning'} size={16} color={color} />
      <VText type="l4" color={color} style={styles.words}>
        {translate(isVerified ? 'merchant_is_verified' : 'merchant_is_not_verified')}
      </VText>
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  words: { flexShrink: 1 },
});
