import { TextField } from '../base/field/TextField';
import type { TextFieldProps } from '../base/props';

export type VTextInputProps = TextFieldProps;

const HEIGHTS = { xs: 44, md: 44, lg: 48 };

/** A line of text in a form. With children, they are what is typed into. */
export const VTextInput = ({ size = 'md', ...field }: VTextInputProps) => (
  <TextField {...field} size={size} height={HEIGHTS[size]} />
);
