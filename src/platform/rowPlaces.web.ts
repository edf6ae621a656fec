import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** Brings a piece of a row into the middle of what is seen of it, whichever way the row runs. */
export function showInRow(row: ScrollView | null, event: LayoutChangeEvent) {
  const { target } = event.nativeEvent as object as { target: Element };
  const frame = row?.getScrollableNode() as HTMLElement | undefined;
  if (!frame) return;
  const middleOf = (element: Element) => {
    const { left, width } = element.getBoundingClientRect();
    return left + width / 2;
  };
  frame.scrollLeft += middleOf(target) - middleOf(frame);
}

/** Where rows run to the left, browsers count down from 0. */
export const fromStart = (distance: number) => (document.dir === 'rtl' ? -distance : distance);
