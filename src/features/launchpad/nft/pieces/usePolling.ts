import { useIntervalEffect, useUpdate } from '@/core/hooks';
import { useIsSeen } from '@/navigation/location/useIsSeen';

const INTERVAL = 15_000;

/** Asks again and again how things stand, while the user sees the screen, and whenever they come back to it. */
export function usePolling(poll: () => void) {
  const isSeen = useIsSeen();
  useIntervalEffect(poll, { interval: INTERVAL, shouldRunEffect: isSeen });
  useUpdate(() => {
    if (isSeen) poll();
  }, [isSeen]);
}
