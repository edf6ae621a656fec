import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** Room for the piece before, so that one sees there is more. */
const BEFORE = 40;

/** Brings a piece of a row into sight that would stand beyond the edge. */
export const showInRow = (row: ScrollView | null, { nativeEvent: { layout } }: LayoutChangeEvent) =>
  row?.scrollTo({ x: layout.x - BEFORE, animated: false });

/** How far a row is scrolled, counted from where it begins. */
export const fromStart = (distance: number) => distance;
