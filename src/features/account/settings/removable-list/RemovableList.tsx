import { type ReactNode, useEffect } from 'react';
import type { PagingMeta } from '@/core/location/records';
import { updateUrlQuery, useRouteLocation } from '@/navigation';
import { Rows } from '../Rows';

interface Props {
  /** How many of the loaded page are still there. */
  count: number;
  meta?: PagingMeta | null;
  empty: ReactNode;
  testID: string;
  children: ReactNode;
}

/** When the last entry of a page has gone, the page before it follows. */
export function RemovableList({ count, meta, empty, testID, children }: Props) {
  const location = useRouteLocation();
  const isEmptied = count === 0 && (meta?.current_page ?? 1) > 1;
  const before = meta?.prev_page;
  // The address holds the page: whoever comes back to it finds the same one.
  useEffect(() => {
    if (isEmptied) updateUrlQuery(location, 'page', before);
  }, [isEmptied, before]);
  return count === 0 ? empty : <Rows testID={testID}>{children}</Rows>;
}
