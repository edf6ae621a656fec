import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface StatusProps {
  /** "running", "pending", "completed" or a class that a feature gives. */
  type?: string;
  text?: ReactNode;
  size?: 'small' | 'medium';
  testID?: string;
}

export const Status = placeholder<StatusProps>('kit/Status');
