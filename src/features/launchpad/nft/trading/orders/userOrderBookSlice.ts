/*
 * Keeps which orders are shown and the last answer for them. A load stores the new selection
 * without an answer, and its success adds one; a poll changes nothing here until it succeeds.
 */
import { defineSlice, type RootState } from '@/core/store';
import { loadUserOrderBook, loadUserOrderBookSuccess } from '../actions';
import type { UserOrderPage, UserOrderSelection } from '../records';

interface UserOrderBookState {
  /** Which of them are shown. */
  shown: Required<UserOrderSelection>;
  /** Until an answer came, having no orders means nothing. */
  answer?: Required<UserOrderPage>;
}

/**
 * One shared object: a new one at each call would look like a change to useSelector and render its
 * users again.
 */
const nothing: Required<UserOrderPage> = { meta: {}, data: [] };

export const artuvoUserOrderBook = defineSlice({
  key: 'artuvoUserOrderBook',
  initial: { shown: { type: 'buy', tabStatus: 'opening', page: 1 } } as UserOrderBookState,
  on: on => {
    // Leaving out the answer is what makes the list count as not loaded, so orders of the former
    // tab don't appear under the new one.
    on(loadUserOrderBook, (_, shown) => ({ shown: { page: 1, ...shown } }));
    on(loadUserOrderBookSuccess, ({ shown }, { meta = {}, data }) => ({ shown, answer: { meta, data } }));
  },
  resetAtLogout: true,
});

const selectAnswer = (state: RootState) => artuvoUserOrderBook.select(state).answer ?? nothing;
export const selectShownOrders = (state: RootState) => artuvoUserOrderBook.select(state).shown;
export const selectUserOrderBook = (state: RootState) => selectAnswer(state).data;
export const selectIsUserOrderBookLoaded = (state: RootState) => artuvoUserOrderBook.select(state).answer !== undefined;
export const selectUserOrderBookMeta = (state: RootState) => selectAnswer(state).meta;
