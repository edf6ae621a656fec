/*
 * Draws a tick box for each option and keeps no state: a press hands the caller a new list, which
 * has to come back as the selected one.
 */
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '@/ui/kit/CheckBox';
import { CheckBoxGroup } from '@/ui/kit/CheckBoxGroup';

interface MultipleItemSelectionProps {
  options: string[];
  /**
   * Changes only the title; keys and ticks go by the raw option, so options must be unique.
   */
  nameOf?(option: string): string;
  selected: string[];
  onChange(selected: string[]): void;
}

/** Several names to tick, two in a row. */
export const MultipleItemSelection = ({ options, nameOf = String, selected, onChange }: MultipleItemSelectionProps) => (
  <CheckBoxGroup>
    <View style={styles.rows}>
      {options.map(option => {
        // With a and b ticked, pressing a gives [b], and pressing c gives [a, b, c].
        const isSelected = selected.includes(option);
        return (
          <View key={option} style={styles.item}>
            <CheckBox
              title={nameOf(option)}
              checked={isSelected}
              onPress={() => onChange(isSelected ? selected.filter(one => one !== option) : [...selected, option])}
            />
          </View>
        );
      })}
    </View>
  </CheckBoxGroup>
);

const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap' },
  item: { width: '50%', paddingRight: 8 },
});
