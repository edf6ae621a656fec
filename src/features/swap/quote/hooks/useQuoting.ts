import { type DependencyList, useCallback, useEffect, useRef } from 'react';
import { EventPool } from '@/core/market';
import { marketSilence } from '@/core/market/staleness';
import { isTestEnv } from '@/platform/target';

/** In ms. */
const WAIT = isTestEnv ? 0 : 200;

interface Options {
  /** Asks again after so many ms: price ladders tell nobody when they change. */
  interval?: number;
  shouldRun?: boolean;
}

/**
 * Has a quote worked out once what is asked for has stood still for a moment, and again after the market moved. Typing
 * begins the moment anew; the market, which moves all the time, does not.
 */
export function useQuoting(quote: () => void, asked: DependencyList, { interval, shouldRun = true }: Options = {}) {
  const latest = useRef(quote);
  latest.current = quote;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const quoteSoon = useCallback(() => {
    if (!WAIT) return latest.current();
    timer.current ??= setTimeout(() => {
      timer.current = undefined;
      latest.current();
    }, WAIT);
  }, []);

  useEffect(() => {
    if (!shouldRun) return;
    quoteSoon();
    return () => {
      clearTimeout(timer.current);
      timer.current = undefined;
    };
  }, [quoteSoon, shouldRun, ...asked]);

  useEffect(() => {
    if (!shouldRun) return;
    const stores = [EventPool.ammPools, EventPool.orderBooks, EventPool.swapRoutes, marketSilence];
    const ends = stores.map(store => store.subscribe(quoteSoon));
    const again = interval && setInterval(quoteSoon, interval);
    return () => {
      for (const end of ends) end();
      clearInterval(again || undefined);
    };
  }, [quoteSoon, shouldRun, interval]);
}
