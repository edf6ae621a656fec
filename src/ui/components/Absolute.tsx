/*
 * Declares the props of `Absolute`, which are four edge offsets, a stacking order and four
 * margins, and creates the component through `placeholder`. Offsets may be percentages, while
 * margins are plain numbers.
 */
import type { ReactNode } from 'react';
import type { DimensionValue } from 'react-native';
import { placeholder } from '../pending';

export interface AbsoluteProps {
  top?: DimensionValue;
  right?: DimensionValue;
  bottom?: DimensionValue;
  left?: DimensionValue;
  zIndex?: number;
  marginTop?: number;
  marginRight?: number;
  marginBottom?: number;
  marginLeft?: number;
  testID?: string;
  children?: ReactNode;
}

export const Absolute = placeholder<AbsoluteProps>('components/Absolute');
