/*
 * Keeps one page of the user's own orders with its paging data. Starting a load clears the
 * previous page at once, and so does logging out.
 */
import { defineSlice, type RootState } from '@/core/store';
import { loadUserOrderBook, loadUserOrderBookSuccess } from '../actions';
import type { UserOrderPage } from '../records';

const nothing: Required<UserOrderPage> = { meta: {}, data: [] };

export const artuvoUserOrderBook = defineSlice({
  key: 'artuvoUserOrderBook',
  initial: nothing,
  on: on => {
    on(loadUserOrderBook, () => nothing);
    // A reply without meta gets an empty object, so selectors needn't expect undefined.
    on(loadUserOrderBookSuccess, (_, { meta = {}, data }) => ({ meta, data }));
  },
  resetAtLogout: true,
});

export const selectUserOrderBook = (state: RootState) => artuvoUserOrderBook.select(state).data;
export const selectUserOrderBookMeta = (state: RootState) => artuvoUserOrderBook.select(state).meta;
