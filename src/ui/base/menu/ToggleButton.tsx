/*
 * Draws an outlined button with a label and an arrow, which calls `openDropdown` when pressed.
 * `useOpener` gets the open state and the label, and returns the ref, the role and what a screen
 * reader is told. The button keeps no state: its owner says what it shows and whether the menu is
 * open.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '../../classic/Icon';
import { sizeMap } from '../../classic/selectSizes';
import { calculateButtonStyle } from '../../classic/VButton';
import { VTextWrapper } from '../../classic/VTextWrapper';
import { type AnyColor, colorValue } from '../palette';
import { useOpener } from './useOpener';

export interface ToggleButtonProps {
  size: 'xs' | 'md' | 'lg';
  /** What is chosen, or a text that always stands there. */
  label?: ReactNode;
  placeholder?: string;
  variant?: string;
  borderRadius?: number;
  borderColor?: AnyColor;
  isOpen: boolean;
  openDropdown(): void;
}

/** Looks like a field, and opens a menu. */
export function ToggleButton({
  size,
  label,
  placeholder,
  variant = 'secondary',
  borderRadius,
  // The plain one has the line of the text fields that it stands beside.
  borderColor = variant === 'secondary' ? 'gray500' : undefined,
  isOpen,
  openDropdown,
}: ToggleButtonProps) {
  const [buttonSize, iconSize, textSize] = sizeMap[size];
  // Zero and an empty string count as labels, so a choice labelled 0 is shown instead of the
  // placeholder.
  const hasLabel = label !== undefined && label !== null;
  // `onPress` and `style` follow the spread of `useOpener`, so nothing in it can replace them.
  // Among the styles the later ones win, so a given border colour beats the calculated one.
  return (
    <Pressable
      {...useOpener(isOpen, label)}
      onPress={openDropdown}
      style={[
        calculateButtonStyle({ size: buttonSize, outline: true, fullWidth: true, variant, borderRadius }),
        styles.toggle,
        borderColor && { borderColor: colorValue(borderColor) },
      ]}
    >
      <View style={styles.label}>
        <VTextWrapper size={textSize} color={hasLabel ? 'base' : 'gray-darker'} clampLines={1} webSelectable={false}>
          {hasLabel ? label : placeholder}
        </VTextWrapper>
      </View>
      <Icon icon="down-open-big" size={iconSize} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingHorizontal: 12 },
  label: { flexGrow: 1, flexShrink: 1 },
});
