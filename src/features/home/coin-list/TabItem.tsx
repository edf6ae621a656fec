/*
 * Draws one chip of a set of tabs and reports presses to its caller, who alone decides which chip
 * is active. The pressable area is 44 high around a chip of 36, so a press just above or below the
 * border still counts.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

interface Props {
  /** Stands there instead of the label. */
  text?: ReactNode;
  /**
   * Used only while `text` is null or undefined, so an empty string in `text` hides it.
   */
  label?: ReactNode;
  active: boolean;
  onClick(): void;
  testID?: string;
}

/** Looks like every chip; its code comes with the first screen. */
export const TabItem = ({ text, label, active, onClick, testID }: Props) => (
  <Pressable testID={testID} role="tab" aria-selected={active} onPress={onClick} style={styles.target}>
    <View style={[styles.chip, active && styles.current]}>
      <VText type="l4" bold={active} color={active ? 'primaryA' : 'text800'} selectable={false}>
        {text ?? label}
      </VText>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  target: { minHeight: 44, justifyContent: 'center', marginRight: 8 },
  chip: {
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: COLORS.gray200,
  },
  current: { borderColor: COLORS.primaryA, backgroundColor: COLORS.violet40 },
});
