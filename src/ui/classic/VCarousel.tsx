/*
 * Turns `data` or the children into an array of pages and leaves the paging to `Pager`.
 * `VCarousel.Item` is a wrapper for a page, with a padding of 16 unless `noPadding` is set.
 */
import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { Pager } from '../base/Pager';

export interface VCarouselProps<Item = unknown> {
  data?: Item[];
  handleRenderItem?(entry: { item: Item; index: number }): ReactNode;
  totalPage?: number;
  autoplay?: boolean;
  /** In ms, as `autoplayInterval`. */
  interval?: number;
  /**
   * Used when `interval` is undefined; with neither it is 5000. Both are ignored without
   * `autoplay`.
   */
  autoplayInterval?: number;
  controls?: boolean;
  hasDot?: boolean;
  showAnimation?: boolean;
  padding?: number;
  /**
   * Means a padding of 32, unless `padding` is given.
   */
  hasPadding?: boolean;
  buttonStyle?: 'absolute';
  testID?: string;
  children?: ReactNode;
}

export interface VCarouselItemProps {
  noPadding?: boolean;
  height?: number;
  children?: ReactNode;
}

/** Pages through items, or through its children. */
function Slides<Item>({
  data,
  handleRenderItem,
  totalPage,
  autoplay,
  autoplayInterval,
  interval = autoplayInterval ?? 5000,
  controls = true,
  hasDot,
  showAnimation = true,
  hasPadding,
  padding = hasPadding ? 32 : 0,
  testID,
  children,
}: VCarouselProps<Item>) {
  // An empty `data` still wins over the children. `totalPage` can only cut: of 5 items, 3 leaves 3
  // pages and 8 leaves 5.
  const pages = data ? data.map((item, index) => handleRenderItem?.({ item, index })) : Children.toArray(children);
  return (
    <Pager
      testID={testID}
      pages={pages.slice(0, totalPage)}
      interval={autoplay ? interval : undefined}
      hasControls={controls}
      hasDots={hasDot}
      isAnimated={showAnimation}
      padding={padding}
    />
  );
}

const Item = ({ noPadding, height, children }: VCarouselItemProps) => (
  <View style={{ height, padding: noPadding ? 0 : 16 }}>{children}</View>
);

export const VCarousel = Object.assign(Slides, { Item });
