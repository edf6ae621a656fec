/*
 * Draws a grid column whose span and offset follow the window's width. The gutter and the stacked
 * state come from the surrounding row through `GridContext`, while the width comes from the window
 * and not from the row.
 */
import { type ReactNode, useContext } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { BREAKPOINTS } from '../base/breakpoints';
import { classStyle } from '../base/classStyle';
import { GridContext } from '../base/GridRow';
import { offsetStyle, spanStyle } from '../base/grid';
import type { BreakpointName, ColumnSpan } from '../base/props';

export interface ColProps {
  xs?: ColumnSpan;
  sm?: ColumnSpan;
  md?: ColumnSpan;
  lg?: ColumnSpan;
  xl?: ColumnSpan;
  /** Columns left empty before it. */
  offsetXs?: number;
  offsetSm?: number;
  offsetMd?: number;
  offsetLg?: number;
  offsetXl?: number;
  testID?: string;
  className?: string;
  children?: ReactNode;
}

/**
 * The order matters: `inForce` takes the last match as the widest.
 */
const NARROW_TO_WIDE: BreakpointName[] = ['xs', 'sm', 'md', 'lg', 'xl'];

/** A column of a `Row`. Each span holds from its window width upwards; below the first, it takes the whole row. */
export function Col({
  offsetXs,
  offsetSm,
  offsetMd,
  offsetLg,
  offsetXl,
  testID,
  className,
  children,
  ...spans
}: ColProps) {
  const { gutter, isStacked } = useContext(GridContext);
  const { width } = useWindowDimensions();
  const offsets = { xs: offsetXs, sm: offsetSm, md: offsetMd, lg: offsetLg, xl: offsetXl };
  // The value of the widest breakpoint reached that has one. With xs 12, md 6 and lg 4, a window
  // between md and lg gets 6.
  const inForce = <Value,>(values: Partial<Record<BreakpointName, Value>>) =>
    NARROW_TO_WIDE.filter(name => width >= BREAKPOINTS[name] && values[name] !== undefined)
      .map(name => values[name])
      .at(-1);
  // No span was passed at all, as opposed to one that isn't reached yet.
  const isPlain = Object.keys(spans).length === 0;
  const span = isStacked ? 12 : (inForce(spans) ?? (isPlain ? true : 12));
  // A 0 ends an offset set for a narrower width, as `??` isn't used to skip it and no style is
  // added for it.
  const offset = isStacked ? undefined : inForce(offsets);
  return (
    <View
      testID={testID}
      style={[
        spanStyle(span),
        offset ? offsetStyle(offset) : undefined,
        { paddingHorizontal: gutter },
        classStyle(className),
      ]}
    >
      {children}
    </View>
  );
}
