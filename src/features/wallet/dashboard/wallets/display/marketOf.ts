import { getCurrentCoin } from '@/core/amounts';
import type { RouteAction } from '@/navigation';

/** Where coins are bought for the country's money, and sold for it. */
export const marketOf = (type: 'buy' | 'sell'): RouteAction => ({
  type: 'root.landing',
  payload: { mode: getCurrentCoin(), type },
});
