/*
 * Declares the props of `Frame` and creates it through `placeholder`.
 */
import type { ReactNode } from 'react';
import type { DimensionValue } from 'react-native';
import { placeholder } from '../pending';

export interface FrameProps {
  maxWidth?: DimensionValue;
  /**
   * Unlike the width, a number only.
   */
  maxHeight?: number;
  children?: ReactNode;
}

export const Frame = placeholder<FrameProps>('components/Frame');
