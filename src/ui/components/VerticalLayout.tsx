/*
 * Types a vertical stack and its items, and joins both components in one export.
 */
import type { ReactNode } from 'react';
import type { FlexStyle } from 'react-native';
import type { SpacingName } from '../base/props';
import { placeholder } from '../pending';

export interface VerticalLayoutProps {
  itemSpacing?: SpacingName;
  alignItems?: FlexStyle['alignItems'];
  reverse?: boolean;
  testID?: string;
  children?: ReactNode;
}

export interface VerticalLayoutItemProps {
  hidden?: boolean;
  flexGrow?: number;
  grow?: boolean;
  /**
   * Typed as `alignSelf`, so unlike `alignItems` it also takes `auto`.
   */
  align?: FlexStyle['alignSelf'];
  alignItems?: FlexStyle['alignItems'];
  testID?: string;
  children?: ReactNode;
}

/**
 * `Item` becomes a property of the layout and comes along with its import.
 */
export const VerticalLayout = Object.assign(placeholder<VerticalLayoutProps>('components/VerticalLayout'), {
  Item: placeholder<VerticalLayoutItemProps>('components/VerticalLayout'),
});
