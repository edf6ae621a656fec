/*
 * Draws a pressable row with a label and, when chosen, a check mark. The row holds no choice
 * itself: the parent passes `isChosen` and changes it in answer to `onPress`. Size and weight
 * reach the label through the text context, so plain strings and nested texts follow them alike.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '../classic/Icon';
import { VTextWrapper } from '../classic/VTextWrapper';
import { COLORS } from '../kit/config/colors';
import { useModalSide } from './modal/useModalSide';
import { isTouched } from './pressState';
import { VTextContext } from './VTextContext';

interface OptionRowProps {
  label: ReactNode;
  isChosen: boolean;
  /** What it stands in has room at the sides already. */
  isFlush?: boolean;
  onPress(): void;
  testID?: string;
}

/** One of the entries that a modal offers to choose from. */
export function OptionRow({ label, isChosen, isFlush, onPress, testID }: OptionRowProps) {
  // Read even when `isFlush` leaves it unused, because a hook has to run on every render.
  const side = useModalSide();
  return (
    <Pressable
      testID={testID}
      role="option"
      aria-selected={isChosen}
      onPress={onPress}
      style={state => [
        styles.row,
        !isFlush && { paddingHorizontal: side },
        isTouched(state) && styles.touched,
        isChosen && styles.chosen,
      ]}
    >
      <View style={styles.label}>
        <VTextContext value={{ size: 16, bold: isChosen, webSelectable: false }}>
          <VTextWrapper>{label}</VTextWrapper>
        </VTextContext>
      </View>
      {isChosen && <Icon icon="check" size={20} color="primaryA" />}
    </Pressable>
  );
}

/**
 * `chosen` is applied after `touched`, so a chosen row keeps its violet background under the
 * pointer or finger.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
  },
  touched: { backgroundColor: COLORS.gray50 },
  chosen: { backgroundColor: COLORS.violet40 },
  label: { flex: 1 },
});
