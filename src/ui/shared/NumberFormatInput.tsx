import type { InputProps } from '../kit/Input';
import { placeholder } from '../pending';

export interface NumberFormatInputProps extends Omit<InputProps, 'value' | 'onChange'> {
  name?: string;
  /** Plain decimal text or a number. */
  value?: string | number;
  /** Given the plain decimal text. */
  onChange?(value: string): void;
  /** The most digits after the decimal mark. */
  maxPrecision?: number;
}

export const NumberFormatInput = placeholder<NumberFormatInputProps>('shared/NumberFormatInput');
