/*
 * Works out what an amount of one coin brings in another at the market's price, and keeps that
 * figure fresh. `quoteNow` reads the order books and settings as they are when it is called and
 * subscribes to nothing, so the hook has to call it again and again.
 */
import { useState } from 'react';
import { type Amount, getCounterCoinAndBaseCoin } from '@/core/amounts';
import { SERVER_ENV } from '@/core/env/globals';
import { useIntervalEffect } from '@/core/hooks';
import { EventPool, selectOrderBooksMap, useExternalStore } from '@/core/market';
import { selectTestingFeatures } from '@/core/session';
import { getState } from '@/core/store';
import { isDeepEqual } from '@/ui/shared';
import { checkAbsorbSwapAvailableForCoins, checkAmmSwapAvailableForCoins } from '../../quote/engines';
import { recalculateDestinationAmount } from '../../quote/rates';

interface Asked {
  sourceCoin: string;
  destinationCoin: string;
  sourceAmount: Amount;
}

function quoteNow(asked: Asked) {
  const figures = recalculateDestinationAmount({
    ...asked,
    ...getCounterCoinAndBaseCoin(asked),
    orderType: 'market',
    ammSwapAvailable: Boolean(SERVER_ENV.amm_swap_published) && checkAmmSwapAvailableForCoins(asked),
    absorbSwapAvailable: Boolean(SERVER_ENV.absorb_swap_published) && checkAbsorbSwapAvailableForCoins(asked),
    orderBooksMap: selectOrderBooksMap(),
    testingFeatures: selectTestingFeatures(getState()),
  });
  // Without a destination amount all figures are dropped, so callers get undefined and not half a
  // quote.
  return figures.inputValues.destinationAmount ? figures : undefined;
}

/** In ms. A list holds many orders: quoting each at every move of the market would keep a phone busy. */
const EVERY = 5000;

/** What an amount brings at the market's price; nothing before there is one. */
export function useMarketQuote(asked: Asked | undefined) {
  const [quote, setQuote] = useState<ReturnType<typeof quoteNow>>();
  const isMarketThere = useExternalStore(EventPool.swapRoutes, ({ routes }) => routes !== undefined);
  // A string such as btc_usdt_0.5, because `asked` may be a new object at each render and would
  // restart the interval each time.
  const key = asked && `${asked.sourceCoin}_${asked.destinationCoin}_${asked.sourceAmount}`;
  useIntervalEffect(
    () => {
      const found = asked && quoteNow(asked);
      // Equal figures keep the old object, which spares a render. If no price is found any more,
      // undefined replaces the old quote.
      setQuote(known => (known && found && isDeepEqual(known, found) ? known : found));
    },
    { interval: EVERY, leading: true, shouldRunEffect: asked },
    [key, isMarketThere],
  );
  const { quotedFor } = quote ?? {};
  // State lags behind the props: right after 0.5 becomes 0.7, it still holds the quote for 0.5,
  // which must not be shown for 0.7.
  const isAsked = quotedFor?.sourceCoin === asked?.sourceCoin && quotedFor?.amount === asked?.sourceAmount;
  return isAsked ? quote : undefined;
}
