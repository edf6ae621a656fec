/*
 * Declares the props of `Collapse`, all optional, and creates it through `placeholder`.
 */
import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface CollapseProps {
  open?: boolean;
  /** In ms. */
  duration?: number;
  testID?: string;
  children?: ReactNode;
}

export const Collapse = placeholder<CollapseProps>('components/Collapse');
