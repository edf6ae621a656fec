import { useContext, useEffect } from 'react';
import { FocusedContext } from './FocusedContext';

/** Loads when the page is shown, and again when somebody comes back to it: on phones it waits below the next one. */
export function useLoadInFront(load: () => void, about: unknown[] = []) {
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    if (isInFront) load();
  }, [isInFront, ...about]);
}
