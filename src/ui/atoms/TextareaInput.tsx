import type { TextFieldProps } from '../base/props';
import { placeholder } from '../pending';

export interface TextareaInputProps extends TextFieldProps {
  rows?: number;
}

export const TextareaInput = placeholder<TextareaInputProps>('atoms/TextareaInput');
