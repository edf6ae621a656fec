/*
 * Sets a shield icon beside a short text.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

/** What keeps the buyer's money safe, where they ask themselves. */
export const ShieldLine = ({ children }: { children: string }) => (
  <View style={styles.line}>
    <Icon name="shield" size={18} color="primaryA" />
    <VText type="l4" color="text600" style={styles.words}>
      {children}
    </VText>
  </View>
);

/**
 * The words may shrink, so a long text wraps beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12 },
  words: { flexShrink: 1 },
});
