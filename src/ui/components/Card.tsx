/*
 * Declares the props of `Card`, all optional, and creates it through `placeholder`.
 */
import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface CardProps {
  header?: ReactNode;
  variant?: 'secondary';
  noBodyPadding?: boolean;
  testID?: string;
  children?: ReactNode;
}

export const Card = placeholder<CardProps>('components/Card');
