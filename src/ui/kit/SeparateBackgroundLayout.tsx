import type { ReactNode } from 'react';
import type { AnyColor } from '../base/palette';
import { placeholder } from '../pending';
import type { SpacingUnit } from './config/spacing';

export interface SeparateBackgroundLayoutProps {
  upper?: ReactNode;
  backgroundColor?: AnyColor;
  overlapSize?: SpacingUnit;
  paddingHorizontal?: SpacingUnit;
  testID?: string;
  children?: ReactNode;
}

export const SeparateBackgroundLayout = placeholder<SeparateBackgroundLayoutProps>('kit/SeparateBackgroundLayout');
