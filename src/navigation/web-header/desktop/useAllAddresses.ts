import { useEffect, useReducer } from 'react';
import { reportError } from '@/core/analytics';
import { completeRoutes } from '../../routes';

/**
 * The first screen doesn't wait for the addresses of all pages. As soon as they are there, the links around are drawn
 * again: one without an address can't be opened by the keyboard or in a new tab.
 */
export function useAllAddresses() {
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    completeRoutes().then(drawAgain, reportError); // a press fetches them again
  }, []);
}
