/*
 * Turns a list of items into pages for `Pager`, which gets the rendered nodes and never sees the
 * items themselves. Each render calls `renderItem` for every item, not just for the slide in view.
 * Without `data` the pager gets an empty list.
 */
import type { ReactNode } from 'react';
import { Pager } from '../base/Pager';

export interface CarouselProps<Item = unknown> {
  data?: Item[];
  renderItem(entry: { item: Item; index: number }): ReactNode;
  height?: number;
  /**
   * Decides whether `intervalTime` counts: unless this is true, `Pager` gets no interval at all,
   * even when a time was given.
   */
  autoPlay?: boolean;
  /** In ms. */
  intervalTime?: number;
  /** The slide that is shown at first. */
  currentActiveSlide?: number;
  showIndicator?: boolean;
  showControl?: boolean;
  testID?: string;
}

/** Pages through items. */
export const Carousel = <Item,>({
  data = [],
  renderItem,
  height,
  autoPlay,
  intervalTime = 5000,
  currentActiveSlide,
  showIndicator,
  showControl,
  testID,
}: CarouselProps<Item>) => (
  <Pager
    testID={testID}
    pages={data.map((item, index) => renderItem({ item, index }))}
    start={currentActiveSlide}
    height={height}
    interval={autoPlay ? intervalTime : undefined}
    hasDots={showIndicator}
    hasControls={showControl}
  />
);
