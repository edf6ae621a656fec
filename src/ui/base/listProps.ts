import type { ReactElement } from 'react';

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
  testID?: string;
}
