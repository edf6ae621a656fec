import type { ReactElement } from 'react';

export interface RowsProps {
  ids: string[];
  /** Of a row, about, in pixels. */
  rowHeight: number;
  /** The same function each time, else every row is drawn anew. */
  renderRow(entry: { item: string }): ReactElement;
}
