/*
 * Draws a wrapping flex row and hands its gutter and stacking state through `RowContext` to what
 * is inside. The row reaches out by the gutter on both sides, so columns that pad themselves by
 * the same amount line up with the row's surroundings.
 */
import { createContext, type ReactNode } from 'react';
import { type FlexStyle, View } from 'react-native';
import { useIsWiderThan } from '../base/breakpoints';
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

/**
 * The default serves a reader outside a `Row`: gutter 12, not stacked.
 */
export const RowContext = createContext({ gutter: GUTTER, isStacked: false });

/** A row of 12 columns. */
export function Row({
  alignItems,
  justifyContent,
  alignContent,
  verticalSpacing = 'none',
  noGutter,
  breakpoint = 'xs',
  testID,
  children,
}: RowProps) {
  // One number feeds both the negative margin and the context, so `noGutter` takes the two away
  // together.
  const gutter = noGutter ? 0 : GUTTER;
  const isStacked = !useIsWiderThan(breakpoint);
  return (
    <View
      testID={testID}
      style={{
        flexDirection: 'row',
        flexWrap: 'wrap',
        alignItems,
        justifyContent,
        alignContent,
        marginHorizontal: -gutter,
        rowGap: itemSpacingMap[verticalSpacing],
      }}
    >
      <RowContext value={{ gutter, isStacked }}>{children}</RowContext>
    </View>
  );
}
