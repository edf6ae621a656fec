import { type ReactNode, useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { showInRow } from '@/platform/rowPlaces';
import { Chip } from '../base/chips/Chip';
import { COLORS } from './config/colors';
import { VText } from './VText';

export interface ChipsProps<Value = unknown> {
  items: readonly { value: Value; label?: ReactNode; testID?: string }[];
  value?: Value;
  onChange?(value: Value): void;
  /** What is chosen here, where two groups stand side by side. */
  name?: string;
  testID?: string;
}

/** Narrows down what a page shows: one of several choices in a row, which scrolls when it is too long. */
export function Chips<Value>({ items, value, onChange, name, testID }: ChipsProps<Value>) {
  const scroll = useRef<ScrollView>(null);
  // The page may open at a choice that would stand beyond the edge.
  const showChosen = (event: LayoutChangeEvent) => showInRow(scroll.current, event);
  return (
    <View testID={testID} role="radiogroup" accessibilityLabel={name} style={styles.group}>
      {name && (
        <VText type="l4" color="text600" numberOfLines={1} style={styles.name}>
          {name}
        </VText>
      )}
      <ScrollView ref={scroll} horizontal showsHorizontalScrollIndicator={false} style={styles.scroll}>
        <View style={styles.row}>
          {items.map(item => {
            const isChosen = item.value === value;
            return (
              <View key={`${item.value}`} onLayout={isChosen ? showChosen : undefined}>
                <Chip testID={item.testID} isChosen={isChosen} onPress={() => onChange?.(item.value)}>
                  <View style={[styles.chip, isChosen && styles.chosen]}>
                    <VText type="l4" bold={isChosen} color={isChosen ? 'primaryA' : 'text800'} selectable={false}>
                      {item.label}
                    </VText>
                  </View>
                </Chip>
              </View>
            );
          })}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1, maxWidth: '100%' },
  name: { flexShrink: 0 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  row: { flexDirection: 'row', gap: 8 },
  // Smaller than what a finger hits.
  chip: {
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: COLORS.gray200,
    backgroundColor: COLORS.white,
  },
  chosen: { borderColor: COLORS.primaryA, backgroundColor: COLORS.violet40 },
});
