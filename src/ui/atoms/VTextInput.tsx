import type { TextFieldProps } from '../base/props';
import { placeholder } from '../pending';

export type VTextInputProps = TextFieldProps;

export const VTextInput = placeholder<VTextInputProps>('atoms/VTextInput');
