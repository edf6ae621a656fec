import { type RefObject, useEffect, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { showInRow } from '@/platform/rowPlaces';

/**
 * Keeps the entry of the open page in sight: in a language with long words it would stand beyond the edge. Which page is
 * open can be known before the entry has its place, or after.
 */
export function useShownInRow(row: RefObject<ScrollView | null>, isOpen = false) {
  const [place, setPlace] = useState<LayoutChangeEvent>();
  useEffect(() => {
    if (isOpen && place) showInRow(row.current, place);
  }, [row, isOpen, place]);
  return setPlace;
}
