/*
 * Builds `Overflow` through `placeholder`; its child is typed as one element, not text or a list.
 */
import type { ReactElement } from 'react';
import { placeholder } from '../pending';

export interface OverflowProps {
  size?: 'sm' | 'md' | 'lg';
  children: ReactElement;
}

export const Overflow = placeholder<OverflowProps>('atoms/Overflow');
