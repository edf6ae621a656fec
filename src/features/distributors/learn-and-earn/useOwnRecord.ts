import { useContext, useEffect, useRef } from 'react';
import { useMissedMessages } from '@/core/socket';
import { FocusedContext } from '@/navigation/location/FocusedContext';

interface Options {
  /** As the page's address names it. */
  id: string | number;
  /** The one that the store holds now. */
  stored?: number;
  hasFailed: boolean;
  load(): void;
}

/**
 * Loads the record that a page's address names, and says whether it is there. The store holds one of a kind: a phone's
 * page that comes back to the front may find the record of a page that lay above it, and loads its own again.
 */
export function useOwnRecord({ id, stored, hasFailed, load }: Options) {
  const isInFront = useContext(FocusedContext);
  const loaded = useRef<string | number>(undefined);
  const isThere = String(stored) === String(id);
  useEffect(() => {
    if (!isInFront || (isThere && loaded.current === id)) return;
    loaded.current = id;
    load();
  }, [isInFront, id, isThere]);
  useMissedMessages(() => void (isInFront && hasFailed && load()));
  return isThere;
}
