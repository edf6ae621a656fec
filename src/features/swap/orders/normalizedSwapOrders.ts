import type { SwapOrderList } from '@/core/market/records';
import type { SwapOrder, SwapOrderPage } from './records';

/** The server's list by ref, in the server's order. */
export const normalizedSwapOrders = ({
  swap_orders: orders = [],
}: Partial<SwapOrderPage>): SwapOrderList<SwapOrder> => ({
  swapRefs: orders.map(({ ref }) => ref),
  swapTimestamps: orders.map(({ created_at_timestamp }) => created_at_timestamp),
  swaps: Object.fromEntries(orders.map(order => [order.ref, order])),
});
