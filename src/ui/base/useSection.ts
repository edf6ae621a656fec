import { useRef } from 'react';
import type { View } from 'react-native';
import { isWeb } from '@/platform/target';
import { scrollToId } from './scrollToId';
import { useScrollTo } from './useScrollTo';

/** A part of a long page, and the way there. */
export function useSection(id: string) {
  const place = useRef<View>(null);
  const scrollTo = useScrollTo();
  const goThere = () => (isWeb ? scrollToId(id) : scrollTo(place.current));
  return { place: { id, ref: place }, goThere };
}
