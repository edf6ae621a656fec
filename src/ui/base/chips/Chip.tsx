import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { PressHandler } from '../props';

interface ChipProps {
  isChosen: boolean;
  disabled?: boolean;
  onPress?: PressHandler;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

/** One of several choices that are all in sight. */
export const Chip = ({ isChosen, disabled, onPress, style, testID, children }: ChipProps) => (
  <Pressable
    testID={testID}
    role="radio"
    aria-checked={isChosen}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.chip, style, (disabled && styles.disabled) || (pressed && styles.pressed)]}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  // As high as its neighbours, of which one may have two lines.
  chip: { flexGrow: 1, minHeight: 44, justifyContent: 'center', overflow: 'hidden' },
  disabled: { opacity: 0.4 },
  pressed: { opacity: 0.7 },
});
