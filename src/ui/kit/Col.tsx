import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface ColProps {
  /** Columns out of 12, or an equal share of what is left. */
  xs?: number | true;
  testID?: string;
  children?: ReactNode;
}

export const Col = placeholder<ColProps>('kit/Col');
