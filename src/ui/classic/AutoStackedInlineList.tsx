/*
 * Lays children out in a row or a column depending on the window, which `useIsWiderThan` reports,
 * and exposes `InlineItem` as its `Item`.
 */
import type { ReactNode } from 'react';
import { type FlexStyle, View } from 'react-native';
import { useIsWiderThan } from '../base/breakpoints';
import { InlineItem, type InlineItemProps } from '../base/InlineItem';
import { itemSpacingMap } from '../base/itemSpacing';
import type { BreakpointName, SpacingName } from '../base/props';

export type AutoStackedInlineListItemProps = InlineItemProps;

export interface AutoStackedInlineListProps {
  itemSpacing?: SpacingName;
  /** Below it the items stand one under the other; with "xs" they never do. */
  breakpoint?: BreakpointName;
  /**
   * When given, it holds for both layouts. Left out, it is 'center' in a row and 'stretch' in a
   * column, so stacked items fill the width.
   */
  alignItems?: FlexStyle['alignItems'];
  /**
   * Counts only while the items are side by side; stacked items are in a 'column' whatever is set
   * here.
   */
  flexDirection?: FlexStyle['flexDirection'];
  justifyContent?: FlexStyle['justifyContent'];
  testID?: string;
  children?: ReactNode;
}

/** Items side by side, stacked where the window is narrow. */
function List({
  itemSpacing = 'md',
  breakpoint = 'xs',
  alignItems,
  flexDirection = 'row',
  justifyContent,
  testID,
  children,
}: AutoStackedInlineListProps) {
  const isInline = useIsWiderThan(breakpoint);
  return (
    <View
      testID={testID}
      style={{
        flexDirection: isInline ? flexDirection : 'column',
        alignItems: alignItems ?? (isInline ? 'center' : 'stretch'),
        justifyContent,
        gap: itemSpacingMap[itemSpacing],
      }}
    >
      {children}
    </View>
  );
}

/**
 * `Object.assign` adds `Item` to the function itself and returns it, so the component and its item
 * travel as one import.
 */
export const AutoStackedInlineList = Object.assign(List, { Item: InlineItem });
