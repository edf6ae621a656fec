import { useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { EventPool, useExternalStore } from '@/core/market';
import { fetchAmmPoolStates } from '@/core/market/actions';
import { ammPoolStatesSlice } from '@/core/market/slices';
import { updateUrlQuery, useRouteLocation } from '@/navigation';
import { useLiveQuotes } from '../../live-market';
import type { ListedPool } from '../records';

/** The pools, live, and the one that somebody adds to. The address names it; else it is the first. */
export function usePoolPair() {
  const dispatch = useDispatch();
  useLiveQuotes(); // a part of a single coin is swapped first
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
  const { error } = useSelector(ammPoolStatesSlice.select);
  return { availablePools, pool, choose, error, load: () => void dispatch(fetchAmmPoolStates()) };
}
