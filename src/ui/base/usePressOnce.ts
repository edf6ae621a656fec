import { useCallback, useRef, useState } from 'react';
import { DOUBLE_PRESS } from '@/platform/doublePress';

/**
 * A press that must not count twice, such as one that moves money. Further presses are ignored for a moment and, if the
 * action gives a promise, until that is settled; `isWorking` is true meanwhile.
 */
export function usePressOnce(action: (() => unknown) | undefined) {
  const [isWorking, setWorking] = useState(false);
  const readyAt = useRef(0);
  const press = useCallback(async () => {
    if (Date.now() < readyAt.current) return;
    readyAt.current = Date.now() + DOUBLE_PRESS;
    const result = action?.();
    if (!(result instanceof Promise)) return;
    readyAt.current = Number.POSITIVE_INFINITY;
    setWorking(true);
    try {
      await result;
    } finally {
      readyAt.current = 0;
      setWorking(false);
    }
  }, [action]);
  return { press, isWorking };
}
