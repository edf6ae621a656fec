import { useMemo, useState } from 'react';
import { EventPool, useExternalStore } from '@/core/market';
import { updateUrlQuery, useRouteLocation } from '@/navigation';
import type { ListedPool } from '../records';
import { useLivePools } from '../useLivePools';

/** The pools, live, and the one that somebody adds to. The address names it; else it is the first. */
export function usePoolPair() {
  useLivePools();
  const pools = useExternalStore(EventPool.ammPools, ({ states }) => states) as Record<string, ListedPool>;
  const availablePools = useMemo(() => Object.values(pools), [pools]);
  const here = useRouteLocation();
  const { token0, token1 } = here.query;
  const [chosen, setChosen] = useState({ token0, token1 });
  const choose = (pair: { token0: string; token1: string }) => {
    setChosen(pair);
    // After a reload it is the same pair still.
    updateUrlQuery(here, 'token0', pair.token0);
    updateUrlQuery(here, 'token1', pair.token1);
  };
  const pool =
    availablePools.find(one => one.token0 === chosen.token0 && one.token1 === chosen.token1) ??
    availablePools.find(one => one.token0 === chosen.token0) ??
    availablePools[0];
  return { availablePools, pool, choose };
}
