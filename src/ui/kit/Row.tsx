/*
 * Turns named spacings into pixels for GridRow. The horizontal gutter is halved on the way, so one
 * worth 16 pixels arrives as 8; the vertical one is passed whole as rowGap.
 */
import type { ReactNode } from 'react';
import type { FlexStyle } from 'react-native';
import { GridRow } from '../base/GridRow';
import { pixels, type SpacingUnit } from './config/spacing';

export interface RowProps {
  horizontalGutter?: SpacingUnit;
  verticalGutter?: SpacingUnit;
  alignItems?: FlexStyle['alignItems'];
  testID?: string;
  children?: ReactNode;
}

/** A row of 12 columns. */
export const Row = ({ horizontalGutter = '4x', verticalGutter = '0', ...row }: RowProps) => (
  <GridRow {...row} gutter={pixels(horizontalGutter) / 2} rowGap={pixels(verticalGutter)} />
);
