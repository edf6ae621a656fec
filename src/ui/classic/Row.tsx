import type { ReactNode } from 'react';
import type { FlexStyle } from 'react-native';
import { useIsWiderThan } from '../base/breakpoints';
import { GridRow } from '../base/GridRow';
import { itemSpacingMap } from '../base/itemSpacing';
import type { BreakpointName, SpacingName } from '../base/props';

export interface RowProps {
  alignItems?: FlexStyle['alignItems'];
  justifyContent?: FlexStyle['justifyContent'];
  alignContent?: FlexStyle['alignContent'];
  /** Between rows of columns. */
  verticalSpacing?: SpacingName;
  noGutter?: boolean;
  /** Below it every column takes the whole width. */
  breakpoint?: BreakpointName;
  testID?: string;
  children?: ReactNode;
}

/** Half of the space between two columns. */
const GUTTER = 12;

/** A row of 12 columns. */
export const Row = ({ verticalSpacing = 'none', noGutter, breakpoint = 'xs', ...row }: RowProps) => (
  <GridRow
    {...row}
    gutter={noGutter ? 0 : GUTTER}
    rowGap={itemSpacingMap[verticalSpacing]}
    isStacked={!useIsWiderThan(breakpoint)}
  />
);
