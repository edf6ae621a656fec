import { useEffect, useRef } from 'react';
import { listenNetworkAccess } from '@/platform/network';

/** What could not be loaded without a network is loaded as soon as there is one again: nobody has to press for it. */
export function useLoadAgainOnline(hasFailed: boolean, load?: () => unknown) {
  const latest = useRef(load);
  latest.current = load;
  useEffect(() => {
    if (!hasFailed) return;
    let wasAway = false;
    return listenNetworkAccess(isConnected => {
      if (isConnected && wasAway) latest.current?.();
      wasAway = !isConnected;
    });
  }, [hasFailed]);
}
