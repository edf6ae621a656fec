import { useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { movement } from '@/platform/movement';
import { isWeb } from '@/platform/target';
import { useScrollView } from './ScrollViewContext';
import { scrollToId } from './scrollToId';

/** React Native has this method, but its types leave it out. */
type Scroller = ScrollView & { getInnerViewRef(): View | null };

/** A part of a long page, and the way there. */
export function useSection(id: string) {
  const place = useRef<View>(null);
  const scrollView = useScrollView();
  const goThere = () => {
    if (isWeb) return scrollToId(id);
    const scroller = scrollView?.current as Scroller | null | undefined;
    const content = scroller?.getInnerViewRef();
    if (!content) return;
    place.current?.measureLayout(content, (_, y) => scroller?.scrollTo({ y, animated: movement(1) > 0 }));
  };
  return { place: { id, ref: place }, goThere };
}
