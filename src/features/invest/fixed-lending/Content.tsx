import { StyleSheet, View } from 'react-native';
import type { AnyColor } from '@/ui/base/palette';
import { VText } from '@/ui/kit/VText';

interface Props {
  text: string;
  value: string;
  color?: AnyColor;
  testID?: string;
}

/** A figure of a loan with its name. */
export const Content = ({ text, value, color, testID }: Props) => (
  <View style={styles.row}>
    <VText color="text500">{text}</VText>
    <VText testID={testID} size={16} bold align="right" color={color} style={styles.value}>
      {value}
    </VText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  value: { flexShrink: 1 },
});
