import { getAsyncStorageItem, saveItem } from '@/core/storage';
import type { SwapPageState } from './records';

export const CURRENT_SWAP_PAGE_STATE_LOCAL_STORAGE_KEY = 'CURRENT_SWAP_PAGE_STATE_LOCAL_STORAGE_KEY';

/** Keeps on the device what the form shows, for the next time. */
export const saveCurrentSwapPageStateToLocalStorage = (state: SwapPageState) =>
  saveItem(CURRENT_SWAP_PAGE_STATE_LOCAL_STORAGE_KEY, state);

/** What the form showed last; null when that is not known, or cannot be read. */
export const getCurrentSwapPageStateToLocalStorage = async () =>
  (await getAsyncStorageItem<SwapPageState>(CURRENT_SWAP_PAGE_STATE_LOCAL_STORAGE_KEY)) ?? null;
