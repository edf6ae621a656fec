import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

/** Nobody has to wait here for what is on its way. */
export const MayLeave = () => (
  <View style={styles.line}>
    <Icon name="shield-check" size={20} color="primaryA" />
    <VText type="l4" color="text600" style={styles.words}>
      {translate('swap_order_may_leave')}
    </VText>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 8, paddingVertical: 4, marginBottom: 12 },
  words: { flex: 1 },
});
