import type { ReactNode } from 'react';
import type { AnyColor } from '../base/palette';
import { placeholder } from '../pending';
import type { SpacingUnit } from './config/spacing';

export interface DashedBoxProps {
  lineProps?: { gap?: number; length?: number };
  borderWidth?: number;
  borderColor?: AnyColor;
  backgroundColor?: AnyColor;
  padding?: SpacingUnit;
  hasShadow?: boolean;
  squareTopLeftCorner?: boolean;
  squareTopRightCorner?: boolean;
  flex?: number;
  testID?: string;
  children?: ReactNode;
}

export const DashedBox = placeholder<DashedBoxProps>('kit/DashedBox');
