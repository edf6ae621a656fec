/*
 * Gives a part of a page its `place`, an id and a ref to put on its View, and `goThere`, which
 * scrolls to it. The web finds the part by its id; elsewhere its position is measured through the
 * ref.
 */
import { useRef } from 'react';
import type { View } from 'react-native';
import { isWeb } from '@/platform/target';
import { useScrollView } from '@/ui/base/ScrollViewContext';
import { scrollToId } from '@/ui/base/scrollToId';

/** A part of a long page, and the way there. */
export function useSection(id: string) {
  const place = useRef<View>(null);
  const scrollView = useScrollView();
  const goThere = () => {
    if (isWeb) return scrollToId(id);
    // Measured against the scroll view's content and not the window, so `top` is right however far
    // the page has been scrolled. Before the part is mounted its ref is null, and nothing happens.
    place.current?.measureLayout(scrollView?.current?.getInnerViewNode(), (_, top) =>
      scrollView?.current?.scrollTo({ y: top }),
    );
  };
  return { place: { id, ref: place }, goThere };
}
