import { VFlashList } from '@/ui/components/VFlashList';
import type { RowsProps } from './rowsProps';

const idOf = (id: string) => id;

/** The browser draws more rows as somebody comes near them. Few at a time: a row is much for a slow phone. */
export const Rows = ({ ids, rowHeight, renderRow }: RowsProps) => (
  <VFlashList
    data={ids}
    renderItem={renderRow}
    keyExtractor={idOf}
    estimatedItemSize={rowHeight}
    initialNumToRender={6}
    maxToRenderPerBatch={1}
  />
);
