import { useCallback } from 'react';
import { getCurrentCoin, hasP2pMarket } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { useRouteLocation } from '@/navigation';
import { sideOf, withSide } from '../filters/marketTypes';
import type { OfferType } from '../records';

/** The market that the page's address opens, and the way to its other side. */
export function useMarket() {
  const stateGo = useStateGo();
  const { payload, query } = useRouteLocation();
  const { mode, type, country } = payload as { mode?: string; type?: string; country?: string };
  const coin = mode && hasP2pMarket(mode) ? mode : getCurrentCoin();
  return {
    coin,
    type,
    side: sideOf(type),
    query,
    setSide: useCallback(
      (side: OfferType) =>
        stateGo({
          type: 'root.landing',
          // The phone app can show another country's market: a link led there, and its other side is there too.
          payload: { mode: coin, type: withSide(type, side), noScrollTop: true, ...(country && { country }) },
          // What has been typed since goes on in its field: only another link brings another amount.
          query: { ...query, amount: undefined },
        }),
      [stateGo, coin, type, country, query],
    ),
  };
}
