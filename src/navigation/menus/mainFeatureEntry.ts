import { useSelector } from 'react-redux';
import { getCurrentCoin } from '@/core/amounts';
import { selectVantorixExpressEnabled } from '@/core/env';
import type { RouteAction } from '@/core/location/records';
import { isBuilt } from '../router/pages';

/** Where most people buy in this country: in one step where that is offered, else from each other. */
export function useMainFeatureEntry(): RouteAction {
  const isExpress = useSelector(selectVantorixExpressEnabled) && isBuilt('root.vantorixExpress.home');
  return { type: 'root.landing', payload: { mode: isExpress ? 'quick-buy-sell' : getCurrentCoin() } };
}
