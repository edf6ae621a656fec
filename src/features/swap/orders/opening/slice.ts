import type { SwapOrderList } from '@/core/market/records';
import { defineSlice, type RootState } from '@/core/store';
import type { SwapOrder } from '../records';
import { loadSwaps, swapUpdates } from './actions';

interface SwapOpeningOrdersState extends SwapOrderList<SwapOrder> {
  loading: boolean;
  /** Why the last load failed. */
  error: string | null;
}

/** The open orders as the server lists them, newest first. The block draws those of the live market. */
export const swapOpeningOrders = defineSlice({
  key: 'swapOpeningOrders',
  initial: { loading: true, error: null, swapRefs: [], swapTimestamps: [], swaps: {} } as SwapOpeningOrdersState,
  on: on => {
    on(loadSwaps.request, state => ({ ...state, loading: true, error: null }));
    on(loadSwaps.requestSuccess, (_, orders) => ({ ...orders, loading: false, error: null }));
    on(loadSwaps.requestError, (state, { error }) => ({ ...state, loading: false, error }));
    on(swapUpdates.updateSwap, (state, change) => ({ ...state, ...change }));
  },
  resetAtLogout: true,
});

export const selectSwapOpeningOrdersState = (state: RootState) => swapOpeningOrders.select(state);
