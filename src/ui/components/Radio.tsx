/*
 * Types one option that hands its own `value` to `onClick`; the cast keeps that value's type
 * instead of `unknown`.
 */
import type { ReactElement, ReactNode } from 'react';
import { placeholder } from '../pending';

export interface RadioProps<Value = unknown> {
  label?: ReactNode;
  value: Value;
  selected?: boolean;
  onClick?(value: Value): void;
  size?: number;
  spacing?: 'sm' | 'md';
  testID?: string;
}

export const Radio = placeholder<RadioProps>('components/Radio') as <Value>(props: RadioProps<Value>) => ReactElement;
