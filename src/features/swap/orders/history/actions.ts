/*
 * Defines the actions that connect the page, the slice and the saga of the history. A load ends
 * with either the success or the error action, unless a newer one replaces it.
 */
import type { SwapTabStatus } from '@/core/market/records';
import { action } from '@/core/store/action';
import type { SwapOrderPage } from '../records';
import type { SwapHistoryFilters } from './records';

/**
 * The prefix keeps these types apart from those of other features, as reducers and sagas match on
 * the whole string.
 */
const type = (name: string) => `vantorix/swap/history/${name}`;

/** Loads a page of the chosen tab and pair. */
export const loadSwaps = action<{ page?: number; refreshingScreen?: string }>(type('LOAD_SWAPS'));
export const loadSwapsSuccess = action<SwapOrderPage>(type('LOAD_SWAPS_SUCCESS'));
export const loadSwapsError = action<{ error: string }>(type('LOAD_SWAPS_ERROR'));
export const subscribeSwapUpdates = action(type('SUBSCRIBE_SWAP_UPDATES'));
export const unsubscribeSwapUpdates = action(type('UNSUBSCRIBE_SWAP_UPDATES'));
export const setSwapHistoryTabStatus = action<SwapTabStatus>(type('EVENT_SET_SWAP_HISTORY_TAB_STATUS'));
export const setSwapHistoryFilters = action<SwapHistoryFilters>(type('EVENT_SET_SWAP_HISTORY_FILTERS'));
