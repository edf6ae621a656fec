import type { ReactElement } from 'react';
import type { RefreshControlProps } from 'react-native';

export interface VFlashListProps<Item = unknown> {
  data: readonly Item[];
  renderItem(entry: { item: Item; index: number }): ReactElement | null;
  keyExtractor?(item: Item, index: number): string;
  /** Of a row, about, in pixels: rows out of sight take this much room until they are drawn. */
  estimatedItemSize?: number;
  /** Rows that are there at once. */
  initialNumToRender?: number;
  /** Rows that follow in one go. */
  maxToRenderPerBatch?: number;
  /** Ms between two batches. */
  updateCellsBatchingPeriod?: number;
  removeClippedSubviews?: boolean;
  /** Lets a phone's user pull the list down. */
  refreshControl?: ReactElement<RefreshControlProps>;
  testID?: string;
}
