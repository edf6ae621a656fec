import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/classic/Icon';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

/** What becomes of the user's coins when it does not go as planned. */
export const Reassurance = ({ children }: { children: string }) => (
  <View style={styles.line}>
    <Icon icon="shield-check" size={16} color="primaryA" />
    <VText type="l4" style={styles.words}>
      {children}
    </VText>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 8, padding: 12, borderRadius: 4, backgroundColor: COLORS.violet40 },
  words: { flex: 1 },
});
