import type { TextFieldProps } from '../base/props';
import { placeholder } from '../pending';

export interface PhoneNumberProps extends Omit<TextFieldProps, 'size'> {
  size?: 'md' | 'lg';
  country?: string;
}

export const PhoneNumber = placeholder<PhoneNumberProps>('components/PhoneNumber');
