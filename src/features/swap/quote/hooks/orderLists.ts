import { EventPool, useExternalStore } from '@/core/market';
import type { SwapOrder } from '../../orders/records';

/** The lists of swap orders, by the screen that shows each. */
export const SwapOrderPageConst = { openingOrders: 'openingOrders', history: 'history' } as const;
type SwapOrderPage = keyof typeof SwapOrderPageConst;

/** Oldest first. */
export const useGetOpenSwapRefsList = () => useExternalStore(EventPool.openSwaps, ({ swapRefs }) => swapRefs);

const stores = { openingOrders: EventPool.openSwaps, history: EventPool.swapHistory };

/** The orders that a screen shows, by ref. */
export const useGetSwapsList = (screen: SwapOrderPage) =>
  useExternalStore(stores[screen], ({ swaps }) => swaps) as Record<string, SwapOrder>;
