import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface CheckBoxGroupProps {
  children?: ReactNode;
}

export const CheckBoxGroup = placeholder<CheckBoxGroupProps>('kit/CheckBoxGroup');
