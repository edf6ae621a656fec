import { TextField } from '../base/field/TextField';
import type { TextFieldProps } from '../base/props';

export interface TextareaInputProps extends Omit<TextFieldProps, 'support' | 'children' | 'type'> {
  /** Its height in lines. */
  rows?: number;
}

const LINE = 24;
/** Above the first line and below the last, with the frame's own line. */
const EDGES = 22;

/** Several lines of text in a form. */
export const TextareaInput = ({ rows = 3, ...field }: TextareaInputProps) => (
  <TextField {...field} rows={rows} height={rows * LINE + EDGES} />
);
