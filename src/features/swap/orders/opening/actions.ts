/*
 * Defines the actions between the block of open orders, its saga and its slice. request and fetch
 * start the same load, but the slice resets its flags only for request.
 */
import type { SwapOrderList } from '@/core/market/records';
import { action } from '@/core/store/action';
import type { SwapOrder } from '../records';

/**
 * LOAD_SWAPS and FETCH give "vantorix/swap/opening-orders/LOAD_SWAPS__FETCH".
 */
const type = (group: string) => (key: string) => `vantorix/swap/opening-orders/${group}__${key}`;
const loading = type('LOAD_SWAPS');
const news = type('SWAP_UPDATES');

type Orders = SwapOrderList<SwapOrder>;

export const loadSwaps = {
  request: action<{ perPage: number }>(loading('REQUEST')),
  /** Loads anew what is on screen already: nobody sees it working. */
  fetch: action<{ perPage: number }>(loading('FETCH')),
  requestSuccess: action<Orders>(loading('REQUEST_SUCCESS')),
  requestError: action<{ error: string }>(loading('REQUEST_ERROR')),
};

/**
 * What updateSwap leaves out keeps its value in the slice.
 */
export const swapUpdates = {
  subscribe: action(news('SUBSCRIBE')),
  unsubscribe: action(news('UNSUBSCRIBE')),
  updateSwap: action<Partial<Orders>>(news('UPDATE_SWAP')),
};
