import type { ReactNode } from 'react';
import type { KeyboardTypeOptions, TextInputProps } from 'react-native';
import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';
import type { VTextProps } from './VText';

export interface InputProps {
  value?: string;
  onChangeText?(text: string): void;
  onChange?: TextInputProps['onChange'];
  placeholder?: string;
  label?: ReactNode;
  labelProps?: Partial<VTextProps>;
  /** Elements inside the field. */
  left?: ReactNode;
  right?: ReactNode;
  disabled?: boolean;
  keyboardType?: KeyboardTypeOptions;
  autoFocus?: boolean;
  nativeID?: string;
  id?: string;
  size?: 'sm' | 'md' | 'lg';
  /** What is wrong, shown under the field. */
  error?: ReactNode;
  /** A note under the field; with `onPressInfo` it can be pressed for more. */
  info?: ReactNode;
  onPressInfo?: PressHandler;
  onBlur?: TextInputProps['onBlur'];
  onFocus?: TextInputProps['onFocus'];
  onSubmitEditing?: TextInputProps['onSubmitEditing'];
  secureTextEntry?: boolean;
  maxLength?: number;
  multiline?: boolean;
  numberOfLines?: number;
  accessibilityLabel?: string;
  testID?: string;
}

export const Input = placeholder<InputProps>('kit/Input');
