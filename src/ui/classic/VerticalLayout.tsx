/*
 * Stacks items in a column with even space between them. The stack sets the gap by name, and an
 * optional `Item` wraps a child that needs to grow, align itself or be hidden.
 */
import type { ReactNode } from 'react';
import { type FlexStyle, View } from 'react-native';
import { itemSpacingMap } from '../base/itemSpacing';
import type { SpacingName } from '../base/props';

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
  align?: FlexStyle['alignSelf'];
  alignItems?: FlexStyle['alignItems'];
  testID?: string;
  children?: ReactNode;
}

/** A stack with one gap between every two items. */
const Stack = ({ itemSpacing = 'md', alignItems, reverse, testID, children }: VerticalLayoutProps) => (
  <View
    testID={testID}
    style={{ flexDirection: reverse ? 'column-reverse' : 'column', alignItems, gap: itemSpacingMap[itemSpacing] }}
  >
    {children}
  </View>
);

/**
 * A hidden item renders nothing at all, so it leaves no doubled gap behind. An explicit `flexGrow`
 * wins over `grow`, even when it is 0.
 */
const Item = ({ hidden, flexGrow, grow, align, alignItems, testID, children }: VerticalLayoutItemProps) =>
  hidden ? null : (
    <View testID={testID} style={{ flexGrow: flexGrow ?? (grow ? 1 : undefined), alignSelf: align, alignItems }}>
      {children}
    </View>
  );

export const VerticalLayout = Object.assign(Stack, { Item, itemSpacingMap });
