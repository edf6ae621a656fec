/*
 * Types a list that draws `data` through `renderItem`; the cast infers `Item` from the props.
 */
import type { ReactElement } from 'react';
import { placeholder } from '../pending';

export interface VFlashListProps<Item = unknown> {
  data: Item[];
  /**
   * Gets one object, not two arguments as `keyExtractor` does.
   */
  renderItem(entry: { item: Item; index: number }): ReactElement | null;
  keyExtractor?(item: Item, index: number): string;
  initialNumToRender?: number;
  maxToRenderPerBatch?: number;
  updateCellsBatchingPeriod?: number;
  removeClippedSubviews?: boolean;
  testID?: string;
}

export const VFlashList = placeholder<VFlashListProps>('components/VFlashList') as <Item>(
  props: VFlashListProps<Item>,
) => ReactElement;
