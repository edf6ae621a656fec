/*
 * Builds `LeftIndent` through `placeholder`; children are required, and the size is one of three
 * names.
 */
import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface LeftIndentProps {
  size?: 'md' | 'sm' | 'xs';
  testID?: string;
  children: ReactNode;
}

export const LeftIndent = placeholder<LeftIndentProps>('atoms/LeftIndent');
