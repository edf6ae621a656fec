import { Pressable, StyleSheet } from 'react-native';
import { tallTarget } from '../base/touchTarget';
import { Icon } from '../kit/Icon';
import { VText } from '../kit/VText';

interface Props {
  text: string;
  /** Absent while the list stands in another order. */
  order?: 'ascending' | 'descending';
  onPress(): void;
  testID?: string;
}

/** The head of a column by which a list can be ordered. */
export const OrderButton = ({ text, order, onPress, testID }: Props) => (
  <Pressable testID={testID} role="button" aria-pressed={order !== undefined} onPress={onPress} style={styles.button}>
    <VText type="l5" bold={order !== undefined} color={order ? 'text800' : 'text500'}>
      {text}
    </VText>
    {order && <Icon name={order === 'ascending' ? 'chevron-up' : 'chevron-down'} size={12} />}
  </Pressable>
);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 2, alignSelf: 'flex-start', ...tallTarget(16) },
});
