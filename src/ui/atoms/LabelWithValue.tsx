import { placeholder } from '../pending';

export interface LabelWithValueProps {
  label: string;
  value: string;
}

export const LabelWithValue = placeholder<LabelWithValueProps>('atoms/LabelWithValue');
