import { useState } from 'react';
import { VFlashList } from '@/ui/classic/VFlashList';
import type { RowsProps } from './rowsProps';

const idOf = (id: string) => id;

/** At least as much stands above a list, in pixels. */
const ABOVE = 300;

/** The browser draws more rows as somebody comes near them: it begins with those in sight, as a row is much for a slow phone. */
export function Rows({ ids, rowHeight, renderRow }: RowsProps) {
  const [inSight] = useState(() => Math.ceil((window.innerHeight - ABOVE) / rowHeight));
  return (
    <VFlashList
      data={ids}
      renderItem={renderRow}
      keyExtractor={idOf}
      estimatedItemSize={rowHeight}
      initialNumToRender={Math.max(inSight, 4)}
      maxToRenderPerBatch={1}
    />
  );
}
