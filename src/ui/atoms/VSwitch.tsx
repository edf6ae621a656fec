/*
 * Builds `VSwitch` through `placeholder`; `value` is required, so the caller holds the state.
 */
import { placeholder } from '../pending';

export interface VSwitchProps {
  value: boolean;
  onValueChange?(value: boolean): void;
  disabled?: boolean;
  loading?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

export const VSwitch = placeholder<VSwitchProps>('atoms/VSwitch');
