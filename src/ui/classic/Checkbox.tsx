/*
 * Draws a checkbox whose state belongs to the caller: a press only reports the opposite of
 * `checked`, and the drawing changes when the new value comes back.
 */
import { Pressable, type ViewStyle } from 'react-native';
import { useFieldProps } from '../base/field/useFieldProps';
import { Icon } from './Icon';

export interface CheckboxProps {
  checked: boolean;
  /**
   * Without it the box can't be pressed, though only `disabled` changes its look.
   */
  onChange?(checked: boolean): void;
  disabled?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

// The finger's target is larger than the drawing; the margins count from the drawing.
const REACH = 14;

/**
 * Padding of 14 around the icon of 16 gives a target of 44. Margins of 6 - 14 = -8 and 3 - 14 =
 * -11 take that back, leaving 6 and 3 around the drawing.
 */
export const Checkbox = ({ checked, onChange, disabled = false, accessibilityLabel, testID }: CheckboxProps) => (
  <Pressable
    testID={testID}
    role="checkbox"
    aria-checked={checked}
    {...useFieldProps(accessibilityLabel)}
    disabled={disabled || !onChange}
    onPress={() => onChange?.(!checked)}
    style={({ pressed }) => [
      { padding: REACH, marginHorizontal: 6 - REACH, marginVertical: 3 - REACH },
      { cursor: disabled ? 'not-allowed' : 'pointer' } as ViewStyle,
      (pressed && { opacity: 0.6 }) || (disabled && !checked && { opacity: 0.3 }),
    ]}
  >
    {checked ? (
      <Icon icon="checkbox-selected" size={16} color={disabled ? 'gray' : 'primary'} testID="checkbox-selected" />
    ) : (
      <Icon icon={disabled ? 'checkbox-disabled' : 'checkbox'} size={16} color="secondary" />
    )}
  </Pressable>
);
