import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { movement } from '@/platform/movement';
import { useScrollView } from '@/ui/base/ScrollViewContext';
import { scrollToId } from '@/ui/base/scrollToId';

const LIST = 'career-list-container';

/** The way down to the list of jobs, and what the list needs to be found. */
export function useOpenPositions() {
  const scrollView = useScrollView();
  const top = useRef(0);
  return {
    list: {
      id: LIST,
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        top.current = nativeEvent.layout.y;
      },
    },
    onClickSeeOpenPositions: () =>
      scrollView ? scrollView.current?.scrollTo({ y: top.current, animated: movement(1) > 0 }) : scrollToId(LIST),
  };
}
