/*
 * Holds the shop that was loaded last, or why it could not be.
 */
import { defineSlice } from '@/core/store';
import { loadShop, loadShopFailed, loadShopSuccess } from './actions';
import type { NamedShop } from './records';

interface NamedShopState {
  shop?: NamedShop;
  /** Why it could not be loaded. */
  error?: string;
}

export const namedShop = defineSlice({
  key: 'namedShop',
  initial: {} as NamedShopState,
  on: on => {
    // Each action replaces the whole state, so shop and error don't stand side by side, and a new
    // load clears both.
    on(loadShop, () => ({}));
    on(loadShopSuccess, (_, shop) => ({ shop }));
    on(loadShopFailed, (_, error) => ({ error }));
  },
});
