import type { ReactNode } from 'react';
import type { FlexStyle } from 'react-native';
import type { BreakpointName, SpacingName } from '../base/props';
import { placeholder } from '../pending';

export interface AutoStackedInlineListProps {
  itemSpacing?: SpacingName;
  /** Below it the items stand one under the other. */
  breakpoint?: BreakpointName;
  alignItems?: FlexStyle['alignItems'];
  flexDirection?: FlexStyle['flexDirection'];
  justifyContent?: FlexStyle['justifyContent'];
  testID?: string;
  children?: ReactNode;
}

export interface AutoStackedInlineListItemProps {
  /** Takes the free width. */
  grow?: boolean;
  /** Keeps its width when false. */
  shrink?: boolean;
  testID?: string;
  children?: ReactNode;
}

export const AutoStackedInlineList = Object.assign(
  placeholder<AutoStackedInlineListProps>('components/AutoStackedInlineList'),
  {
    Item: placeholder<AutoStackedInlineListItemProps>('components/AutoStackedInlineList'),
  },
);
