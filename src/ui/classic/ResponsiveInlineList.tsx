/*
 * Lays short items out in a wrapping row, using a single spacing name for the horizontal and the
 * vertical gap.
 */
import type { ReactNode } from 'react';
import { InlineItem, type InlineItemProps } from '../base/InlineItem';
import type { SpacingName } from '../base/props';
import { AutoWrappedInlineList } from './AutoWrappedInlineList';

export type ResponsiveInlineListItemProps = InlineItemProps;

export interface ResponsiveInlineListProps {
  itemSpacing?: SpacingName;
  testID?: string;
  children?: ReactNode;
}

/** Breadcrumbs and other short rows, one gap in both directions. */
const List = ({ itemSpacing = 'xs', ...props }: ResponsiveInlineListProps) => (
  <AutoWrappedInlineList itemHorizontalSpacing={itemSpacing} itemVerticalSpacing={itemSpacing} {...props} />
);

/**
 * Hangs the item component on the list itself, so that callers can write ResponsiveInlineList.Item
 * with one import.
 */
export const ResponsiveInlineList = Object.assign(List, { Item: InlineItem });
