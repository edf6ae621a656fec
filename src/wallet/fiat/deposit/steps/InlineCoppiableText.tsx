/*
 * Shows italic words followed by a value to copy, in a row that wraps when it runs out of width.
 */
import { StyleSheet, View } from 'react-native';
import { CopiableArea } from '@/ui/components/CopiableArea';
import { VText } from '@/ui/kit/VText';

interface InlineCoppiableTextProps {
  text: string;
  /**
   * When it is undefined, the words stand alone without a copy area.
   */
  value?: string;
  testID?: string;
}

/** Words with a value behind them that can be copied. */
export const InlineCoppiableText = ({ text, value, testID }: InlineCoppiableTextProps) => (
  <View testID={testID} style={styles.line}>
    <VText italic title={`${text} `} />
    {value && <CopiableArea value={value} inline fitContent noBorder sm />}
  </View>
);

const styles = StyleSheet.create({ line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' } });
