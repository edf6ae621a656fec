import { useContext } from 'react';
import { useIntervalEffect, useUpdate } from '@/core/app-state';
import { FocusedContext } from '@/navigation/location/FocusedContext';

const INTERVAL = 15_000;

/** Asks again and again how things stand, while the screen is in front, and whenever it comes back there. */
export function usePolling(poll: () => void) {
  const isFocused = useContext(FocusedContext);
  useIntervalEffect(poll, { interval: INTERVAL, shouldRunEffect: isFocused });
  useUpdate(() => {
    if (isFocused) poll();
  }, [isFocused]);
}
