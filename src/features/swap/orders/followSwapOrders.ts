import { ownNews } from '@/core/market/ownNews';
import type { SwapOrder } from './records';

/** News of the user's orders, of whatever kind. */
export const { join: joinSwapOrders, follow: followSwapOrders } = ownNews<SwapOrder>('swap_orders');
