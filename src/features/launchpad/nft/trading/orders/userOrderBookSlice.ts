import { defineSlice, type RootState } from '@/core/store';
import { loadUserOrderBook, loadUserOrderBookSuccess } from '../actions';
import type { UserOrderPage } from '../records';

const nothing: Required<UserOrderPage> = { meta: {}, data: [] };

export const artuvoUserOrderBook = defineSlice({
  key: 'artuvoUserOrderBook',
  initial: nothing,
  on: on => {
    on(loadUserOrderBook, () => nothing);
    on(loadUserOrderBookSuccess, (_, { meta = {}, data }) => ({ meta, data }));
  },
  resetAtLogout: true,
});

export const selectUserOrderBook = (state: RootState) => artuvoUserOrderBook.select(state).data;
/** Until an answer came, having no orders means nothing. */
export const selectIsUserOrderBookLoaded = (state: RootState) => artuvoUserOrderBook.select(state) !== nothing;
export const selectUserOrderBookMeta = (state: RootState) => artuvoUserOrderBook.select(state).meta;
