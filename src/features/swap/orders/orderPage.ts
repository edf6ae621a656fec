import type { RouteAction } from '@/core/location/records';
import type { SwapOrder } from './records';

/** In the order books, through the pools, or waiting in the pools for its price: each kind has its own requests. */
export type OrderKind = 'book' | 'pool' | 'poolLimit';

export function kindOf({ is_amm_order, order_type }: Pick<SwapOrder, 'is_amm_order' | 'order_type'>): OrderKind {
  if (!is_amm_order) return 'book';
  return order_type === 'limit' ? 'poolLimit' : 'pool';
}

export const orderPages = {
  book: 'root.swapDetails',
  pool: 'root.swapAmmDetails',
  poolLimit: 'root.swapAmmLimitDetails',
};

/** Where everything is told about an order. */
export const orderPage = (order: SwapOrder): RouteAction => ({
  type: orderPages[kindOf(order)],
  payload: { ref: order.ref },
});
