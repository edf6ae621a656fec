/*
 * Shows a label beside a value that can be copied. The label also names the copy area, and the
 * value is part of its test id.
 */
import { StyleSheet, View } from 'react-native';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { VText } from '@/ui/kit/VText';

/** A reference for support, which can be copied. */
export const RefId = ({ text, value }: { text: string; value: string }) => (
  <View style={styles.row}>
    <VText color="text500">{text}</VText>
    <CopiableArea testID={`repay-ref-${value}`} value={value} name={text} noBorder fitContent sm />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
});
