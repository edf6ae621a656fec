import { useContext, useEffect, useRef } from 'react';
import { listenBackButton } from '@/platform/backButton';
import { FocusedContext } from './FocusedContext';

const ways: (() => void)[] = [];

/** Goes back inside the page in front, where it has a way of its own. */
export function takeOwnWayBack(): boolean {
  const way = ways.at(-1);
  way?.();
  return way !== undefined;
}

/** For a page of several steps: while `goBack` is given, the phone's ways back lead to the step before. */
export function useOwnWayBack(goBack?: () => void) {
  const isFocused = useContext(FocusedContext);
  const latest = useRef(goBack);
  latest.current = goBack;
  const isTaken = isFocused && goBack !== undefined;
  useEffect(() => {
    if (!isTaken) return;
    const way = () => latest.current?.();
    ways.push(way);
    const release = listenBackButton(way);
    return () => {
      ways.splice(ways.indexOf(way), 1);
      release();
    };
  }, [isTaken]);
}
