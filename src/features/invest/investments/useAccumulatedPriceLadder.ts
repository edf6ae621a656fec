import { useMemo, useSyncExternalStore } from 'react';
import { selectAccumulatedPriceLadderByPair } from '@/core/market';
import { everyMoment } from '@/core/market/everyMoment';
import type { AccumulatedPriceLadder } from '@/core/market/records';
import { isLadderEqual } from '@/features/swap/quote';

/** A pair's price ladder, such as that of "btcusdt", now. What is drawn with it changes only when the ladder does. */
export function useAccumulatedPriceLadder(pair: string) {
  const read = useMemo(() => {
    let held: AccumulatedPriceLadder | null = null;
    return () => {
      const newest = selectAccumulatedPriceLadderByPair(pair);
      // The pool changes its ladders in place: a copy stays what it was.
      if (!isLadderEqual(held, newest)) held = newest && { ...newest };
      return held;
    };
  }, [pair]);
  return useSyncExternalStore(everyMoment, read);
}
