/*
 * Puts a muted label on the left and a bold, right-aligned value on the right, where flexShrink
 * lets a long value give way instead of running past the row.
 */
import { StyleSheet, View } from 'react-native';
import { VText } from '@/ui/kit/VText';

interface Props {
  text: string;
  value: string;
  testID?: string;
}

/** A figure of a loan with its name. */
export const Content = ({ text, value, testID }: Props) => (
  <View style={styles.row}>
    <VText color="text500">{text}</VText>
    <VText testID={testID} size={16} bold align="right" style={styles.value}>
      {value}
    </VText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  value: { flexShrink: 1 },
});
