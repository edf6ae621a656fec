/*
 * Types the props of `Bubble`, which `placeholder` makes by name.
 */
import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface BubbleProps {
  testID?: string;
  children?: ReactNode;
}

export const Bubble = placeholder<BubbleProps>('atoms/Bubble');
