/*
 * Draws a ring and a label as one pressable line. It keeps no state: a press only reports the
 * value, also when the option is selected already, and the caller has to set selected on one
 * option and clear it on the others.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { itemSpacingMap } from '../base/itemSpacing';
import { COLORS } from '../kit/config/colors';
import { VTextWrapper } from './VTextWrapper';

export interface RadioProps<Value = unknown> {
  label?: ReactNode;
  value: Value;
  selected?: boolean;
  onClick?(value: Value): void;
  /** Of the label, in pixels. */
  size?: number;
  spacing?: 'sm' | 'md';
  /**
   * Blocks the press and fades the whole line, label included.
   */
  disabled?: boolean;
  testID?: string;
}

/** One of several options. The whole line can be pressed. */
export const Radio = <Value,>({
  label,
  value,
  selected = false,
  onClick,
  size = 14,
  spacing = 'sm',
  disabled,
  testID,
}: RadioProps<Value>) => (
  <Pressable
    testID={testID}
    role="radio"
    aria-checked={selected}
    disabled={disabled}
    onPress={() => onClick?.(value)}
    style={[styles.line, { gap: itemSpacingMap[spacing] }, disabled && styles.disabled]}
  >
    <View style={[styles.ring, selected && styles.selected]}>{selected && <View style={styles.dot} />}</View>
    <View style={styles.label}>
      <VTextWrapper size={size} webSelectable={false}>
        {label}
      </VTextWrapper>
    </View>
  </Pressable>
);

/**
 * The ring of 20 with its border of 2 leaves 16 inside, so the centred dot of 10 has 3 free on
 * each side. Each radius is half the width, which makes the shapes round; change them together.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  disabled: { opacity: 0.4 },
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: COLORS.text500,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { borderColor: COLORS.primaryA },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: COLORS.primaryA },
  label: { flexShrink: 1 },
});
