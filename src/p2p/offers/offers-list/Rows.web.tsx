import { VFlashList } from '@/ui/components/VFlashList';
import type { RowsProps } from './rowsProps';

const idOf = (id: string) => id;

/** The browser draws more rows as somebody comes near them. Few at a time: a row is much for a slow phone. */
export const Rows = ({ ids, renderRow }: RowsProps) => (
  <VFlashList data={ids} renderItem={renderRow} keyExtractor={idOf} initialNumToRender={6} maxToRenderPerBatch={1} />
);
