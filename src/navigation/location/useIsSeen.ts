import { useContext, useSyncExternalStore } from 'react';
import { isInSight, listenSight } from '@/platform/sight';
import { FocusedContext } from './FocusedContext';

/** Whether the user sees the screen: it is in front, and so is the app or its tab. */
export function useIsSeen() {
  const isInFront = useContext(FocusedContext);
  return useSyncExternalStore(listenSight, isInSight) && isInFront;
}
