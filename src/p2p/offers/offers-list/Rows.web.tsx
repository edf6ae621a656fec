import { VFlashList } from '@/ui/components/VFlashList';
import type { RowsProps } from './rowsProps';

const idOf = (id: string) => id;

/** The browser draws more rows as somebody comes near them. The first screen of a phone holds four, and a row is much for a slow one. */
export const Rows = ({ ids, rowHeight, renderRow }: RowsProps) => (
  <VFlashList
    data={ids}
    renderItem={renderRow}
    keyExtractor={idOf}
    estimatedItemSize={rowHeight}
    initialNumToRender={4}
    maxToRenderPerBatch={1}
  />
);
