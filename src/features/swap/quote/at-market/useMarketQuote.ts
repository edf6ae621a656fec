import { useState } from 'react';
import { useIntervalEffect } from '@/core/hooks';
import { EventPool, useExternalStore } from '@/core/market';
import { useIsSeen } from '@/navigation/location/useIsSeen';
import { isDeepEqual } from '@/ui/shared';
import { useQuoting } from '../hooks/useQuoting';
import { type Asked, type MarketQuote, quoteAtMarket } from './quoteAtMarket';

/** In ms. A list holds many orders: quoting each at every move of the market would keep a phone busy. */
const EVERY = 5000;

/** What an amount brings at the market's price; nothing before there is one. `isLive`: at each move, for what is decided now. */
export function useMarketQuote(asked: Asked | undefined, isLive = false) {
  const [quote, setQuote] = useState<MarketQuote | undefined>(() =>
    isLive && asked ? quoteAtMarket(asked) : undefined,
  );
  const hasPools = useExternalStore(EventPool.swapRoutes, ({ routes }) => routes !== undefined);
  const hasBooks = useExternalStore(EventPool.orderBooks, ({ hasAll }) => hasAll);
  const key = asked && `${asked.sourceCoin}_${asked.destinationCoin}_${asked.sourceAmount}`;
  const isSeen = useIsSeen();
  const ask = () => {
    const found = asked && quoteAtMarket(asked);
    setQuote(known => (known && found && isDeepEqual(known, found) ? known : found));
  };
  useQuoting(ask, [], { shouldRun: isLive });
  useIntervalEffect(ask, { interval: EVERY, leading: true, shouldRunEffect: asked && isSeen }, [
    key,
    hasPools,
    hasBooks,
    isSeen,
  ]);
  const { quotedFor } = quote ?? {};
  const isAsked = quotedFor?.sourceCoin === asked?.sourceCoin && quotedFor?.amount === asked?.sourceAmount;
  return isAsked ? quote : undefined;
}
