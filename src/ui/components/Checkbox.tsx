/*
 * Declares the props of `Checkbox` and creates it through `placeholder`.
 */
import { placeholder } from '../pending';

export interface CheckboxProps {
  /**
   * Required, so the caller holds the state.
   */
  checked: boolean;
  onChange?(checked: boolean): void;
  disabled?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

export const Checkbox = placeholder<CheckboxProps>('components/Checkbox');
