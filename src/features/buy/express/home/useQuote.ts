import { useMemo, useReducer } from 'react';
import type { Amount } from '@/core/amounts';
import { EventPool, useExternalStore } from '@/core/market';
import { useIsMarketStale } from '@/core/market/staleness';
import { type Asked, quoteAtMarket, useQuoting } from '@/features/swap/quote/at-market';

export interface Quote extends Asked {
  destinationAmount: Amount;
  /** By which part the amount itself makes the price worse: 0.05 is 5 %. */
  priceImpact: number;
}

/** What an amount brings now, as the swap form would say it. `isComing` while the market is still on its way. */
export function useQuote({ sourceCoin, destinationCoin, sourceAmount }: Asked) {
  const [moves, tellMove] = useReducer((count: number) => count + 1, 0);
  useQuoting(tellMove, []);
  const isStale = useIsMarketStale();
  const isThere = useExternalStore(EventPool.orderBooks, ({ hasAll }) => hasAll);
  const quote = useMemo((): Quote | undefined => {
    const asked = { sourceCoin, destinationCoin, sourceAmount };
    const found = Number(sourceAmount) > 0 ? quoteAtMarket(asked) : undefined;
    // The order goes through the pools, which take the better offers of the books along.
    if (found?.swapEngine !== 'amm') return undefined;
    return { ...asked, destinationAmount: found.destinationAmount, priceImpact: found.priceImpact ?? 0 };
  }, [sourceCoin, destinationCoin, sourceAmount, moves, isThere, isStale]);
  return { quote, isComing: !isThere && !isStale };
}
