/*
 * Lays children out in a row that wraps where the room ends, so the width of the parent decides
 * the breaks and no breakpoint is involved. The two spacing names are looked up in
 * `itemSpacingMap` separately.
 */
import type { ReactNode } from 'react';
import { type FlexStyle, View } from 'react-native';
import { InlineItem, type InlineItemProps } from '../base/InlineItem';
import { itemSpacingMap } from '../base/itemSpacing';
import type { SpacingName } from '../base/props';

export type AutoWrappedInlineListItemProps = InlineItemProps;

export interface AutoWrappedInlineListProps {
  /**
   * Gap between neighbours in a line; the vertical one is the gap between lines. Neither adds
   * space at the outer edges.
   */
  itemHorizontalSpacing?: SpacingName;
  itemVerticalSpacing?: SpacingName;
  /**
   * Aligns items of different heights within their line.
   */
  alignItems?: FlexStyle['alignItems'];
  justifyContent?: FlexStyle['justifyContent'];
  testID?: string;
  children?: ReactNode;
}

/** Items side by side, going on in further lines. */
const List = ({
  itemHorizontalSpacing = 'sm',
  itemVerticalSpacing = 'sm',
  alignItems = 'center',
  justifyContent,
  testID,
  children,
}: AutoWrappedInlineListProps) => (
  <View
    testID={testID}
    style={{
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems,
      justifyContent,
      columnGap: itemSpacingMap[itemHorizontalSpacing],
      rowGap: itemSpacingMap[itemVerticalSpacing],
    }}
  >
    {children}
  </View>
);

export const AutoWrappedInlineList = Object.assign(List, { Item: InlineItem });
