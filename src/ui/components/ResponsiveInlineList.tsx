/*
 * Types a list and its items and joins both components in one export.
 */
import type { ReactNode } from 'react';
import type { SpacingName } from '../base/props';
import { placeholder } from '../pending';

export interface ResponsiveInlineListProps {
  itemSpacing?: SpacingName;
  testID?: string;
  children?: ReactNode;
}

export interface ResponsiveInlineListItemProps {
  testID?: string;
  children?: ReactNode;
}

/**
 * `Object.assign` hangs `Item` on the list itself, so `ResponsiveInlineList.Item` needs no import
 * of its own.
 */
export const ResponsiveInlineList = Object.assign(
  placeholder<ResponsiveInlineListProps>('components/ResponsiveInlineList'),
  {
    Item: placeholder<ResponsiveInlineListItemProps>('components/ResponsiveInlineList'),
  },
);
