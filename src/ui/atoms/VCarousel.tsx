/*
 * Builds `VCarousel` through `placeholder` and attaches `Item` to it, so a slide can be written as
 * `VCarousel.Item`. The props accept data with a render callback as well as children.
 */
import type { ReactElement, ReactNode } from 'react';
import { placeholder } from '../pending';

export interface VCarouselProps<Item = unknown> {
  data?: Item[];
  handleRenderItem?(entry: { item: Item; index: number }): ReactNode;
  totalPage?: number;
  autoplay?: boolean;
  /** In ms, as `autoplayInterval`. */
  interval?: number;
  autoplayInterval?: number;
  controls?: boolean;
  hasDot?: boolean;
  showAnimation?: boolean;
  padding?: number;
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

/**
 * `Object.assign` adds `Item` to the component itself and returns it with both types. The cast is
 * made on the first argument so that the result stays generic.
 */
export const VCarousel = Object.assign(
  placeholder<VCarouselProps>('atoms/VCarousel') as <Item>(props: VCarouselProps<Item>) => ReactElement,
  {
    Item: placeholder<VCarouselItemProps>('atoms/VCarousel'),
  },
);
