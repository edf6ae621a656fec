import { add } from '@/core/amounts';
import { defineSlice, type RootState } from '@/core/store';
import { loadOrderBook, loadOrderBookSuccess } from '../actions';
import type { NftOrderBook } from '../records';

const nothing: NftOrderBook = { buy: [], sell: [] };

export const artuvoOrderBook = defineSlice({
  key: 'artuvoOrderBook',
  initial: { data: nothing },
  on: on => {
    on(loadOrderBook, () => ({ data: nothing }));
    on(loadOrderBookSuccess, (state, { data: { buy = state.data.buy, sell = state.data.sell } }) => ({
      data: { buy, sell },
    }));
  },
  resetAtLogout: true,
});

export const selectOrderBook = (state: RootState) => artuvoOrderBook.select(state).data;
/** Until an answer came, an empty book means nothing. */
export const selectIsOrderBookLoaded = (state: RootState) => selectOrderBook(state) !== nothing;
/** How many NFTs are offered for sale altogether; nothing until that is known. */
export const selectOrderBookTotal = (state: RootState) =>
  selectIsOrderBookLoaded(state)
    ? selectOrderBook(state).sell.reduce((sum, { amount }) => add(sum, amount), 0)
    : undefined;
