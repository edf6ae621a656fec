import type { ReactNode } from 'react';
import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';

export interface BadgeProps {
  value?: ReactNode;
  /** A colour of the list or a coin code. */
  variant?: string;
  size?: 'sm' | 'md';
  onClick?: PressHandler;
  testID?: string;
  children?: ReactNode;
}

export const Badge = placeholder<BadgeProps>('components/Badge');
