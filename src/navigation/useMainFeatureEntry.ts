import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { hasP2pMarket } from '@/core/amounts';
import { selectVantorixExpressEnabled, useServerEnv } from '@/core/env';
import type { RouteAction } from '@/core/location/records';
import { isBuilt } from './router/pages';

/** Where somebody buys coins in this country: in one step where that is offered, else at the market of the coin in use. */
export function useMainFeatureEntry(): RouteAction {
  const coin = useServerEnv('coin_currency', 'btc');
  const isInstant = useSelector(selectVantorixExpressEnabled) && isBuilt('root.landing', { mode: 'quick-buy-sell' });
  const mode = isInstant ? 'quick-buy-sell' : hasP2pMarket(coin) ? coin : 'btc';
  return useMemo(() => ({ type: 'root.landing', payload: { mode } }), [mode]);
}
