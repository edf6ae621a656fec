/*
 * Types the props of a bar and gets its component from `placeholder`; `value` counts in percent,
 * so a half is 50, not 0.5.
 */
import type { ReactNode } from 'react';
import type { PaletteColor } from '../base/palette';
import { placeholder } from '../pending';

export interface ProgressBarProps {
  /** Percent. */
  value: number;
  color?: PaletteColor;
  bgColor?: PaletteColor;
  size?: 'none' | 'xs' | 'sm' | 'md';
  roundCorners?: boolean;
  testID?: string;
  children?: ReactNode;
}

export const ProgressBar = placeholder<ProgressBarProps>('components/ProgressBar');
