import type { ReactNode } from 'react';
import type { FlexStyle } from 'react-native';
import type { BreakpointName, SpacingName } from '../base/props';
import { placeholder } from '../pending';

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

export const Row = placeholder<RowProps>('components/Row');
