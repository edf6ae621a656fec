/*
 * Builds `StickyTop` through `placeholder`; its child is typed as exactly one element.
 */
import type { ReactElement } from 'react';
import { placeholder } from '../pending';

export interface StickyTopProps {
  className?: string;
  children: ReactElement;
}

export const StickyTop = placeholder<StickyTopProps>('atoms/StickyTop');
