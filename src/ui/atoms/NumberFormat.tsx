/*
 * Builds `NumberFormat` through `placeholder`, adding number settings to the common text field
 * props.
 */
import type { TextFieldProps } from '../base/props';
import { placeholder } from '../pending';

export interface NumberFormatProps extends TextFieldProps {
  /** Digits after the decimal mark. */
  decimalScale?: number;
  decimalSeparator?: string;
  thousandSeparator?: string;
  allowNegative?: boolean;
  /**
   * `floatValue` can be undefined, so a caller has to handle that before calculating with it.
   */
  onValueChange?(value: { value: string; formattedValue: string; floatValue: number | undefined }): void;
  onChangeText?(text: string): void;
}

export const NumberFormat = placeholder<NumberFormatProps>('atoms/NumberFormat');
