/*
 * Declares the props of an inline list and of its items, and creates both through `placeholder`.
 * Horizontal and vertical spacing are set separately, by spacing names instead of pixels.
 */
import type { ReactNode } from 'react';
import type { FlexStyle } from 'react-native';
import type { SpacingName } from '../base/props';
import { placeholder } from '../pending';

export interface AutoWrappedInlineListProps {
  itemHorizontalSpacing?: SpacingName;
  itemVerticalSpacing?: SpacingName;
  alignItems?: FlexStyle['alignItems'];
  justifyContent?: FlexStyle['justifyContent'];
  testID?: string;
  children?: ReactNode;
}

export interface AutoWrappedInlineListItemProps {
  grow?: boolean;
  testID?: string;
  children?: ReactNode;
}

/**
 * `Item` hangs on the list itself, so one import gives both, as in `<AutoWrappedInlineList.Item>`.
 */
export const AutoWrappedInlineList = Object.assign(
  placeholder<AutoWrappedInlineListProps>('components/AutoWrappedInlineList'),
  {
    Item: placeholder<AutoWrappedInlineListItemProps>('components/AutoWrappedInlineList'),
  },
);
