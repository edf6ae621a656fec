/*
 * Draws a row of pills of which one is on; it holds no state, so another pill lights up only when
 * the parent passes a new `chosen`.
 */
import { StyleSheet, View } from 'react-native';
import { Pill } from '../../offers/filters';

interface FilterRowProps<Id> {
  options: readonly { id: Id; label: string }[];
  chosen: Id;
  onChoose(id: Id): void;
}

export const FilterRow = <Id extends string>({ options, chosen, onChoose }: FilterRowProps<Id>) => (
  <View role="tablist" style={styles.row}>
    {options.map(({ id, label }) => (
      <Pill key={id} role="tab" title={label} isOn={id === chosen} onPress={() => onChoose(id)} />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
