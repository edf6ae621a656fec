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
  const { mode, type } = payload as { mode?: string; type?: string };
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
          payload: { mode: coin, type: withSide(type, side), noScrollTop: true },
          // What has been typed since goes on in its field: only another link brings another amount.
          query: { ...query, amount: undefined },
        }),
      [stateGo, coin, type, query],
    ),
  };
}
