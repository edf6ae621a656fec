import type { ReactElement, ReactNode } from 'react';
import { placeholder } from '../pending';

export interface CarouselProps<Item = unknown> {
  data?: Item[];
  renderItem(entry: { item: Item; index: number }): ReactNode;
  height?: number;
  autoPlay?: boolean;
  /** In ms. */
  intervalTime?: number;
  /** The slide that is shown at first. */
  currentActiveSlide?: number;
  showIndicator?: boolean;
  showControl?: boolean;
  testID?: string;
}

export const Carousel = placeholder<CarouselProps>('kit/Carousel') as <Item>(
  props: CarouselProps<Item>,
) => ReactElement;
