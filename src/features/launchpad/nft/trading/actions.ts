import { action } from '@/core/store/action';
import type { NftOrderBook, PresalePurchase, UserOrderPage, UserOrderSelection } from './records';

const book = (name: string) => `vantorix/ARTUVO/ORDER_BOOK/${name}`;
const own = (name: string) => `vantorix/ARTUVO/USER_ORDER_BOOK/${name}`;

/** What stands on offer for the open project's NFTs, from the beginning. */
export const loadOrderBook = action(book('LOAD_ORDER_BOOK'));
/** The side that is left out stays. */
export const loadOrderBookSuccess = action<{ data: Partial<NftOrderBook> }>(book('LOAD_ORDER_BOOK_SUCCESS'));
/** The same while the levels stay on the screen. */
export const pollOrderBook = action(book('POLL_ORDER_BOOK'));
export const subscribeOrderBookUpdates = action(book('SUBSCRIBE_ORDER_BOOK_UPDATES'));
export const unsubscribeOrderBookUpdates = action(book('UNSUBSCRIBE_ORDER_BOOK_UPDATES'));

export const loadUserOrderBook = action<UserOrderSelection>(own('LOAD_USER_ORDER_BOOK'));
export const loadUserOrderBookSuccess = action<UserOrderPage>(own('LOAD_USER_ORDER_BOOK_SUCCESS'));
/** The same while the list stays on the screen. */
export const pollUserOrderBook = action<UserOrderSelection>(own('POLL_USER_ORDER_BOOK'));
export const cancelOrder = action<{
  ref: string;
  afterSuccess?: () => void;
  afterFailure?: (message: string) => void;
}>(own('CANCEL_ORDER'));

/** Buys NFTs of the project itself. */
export const buyInPresale = action<{
  id: string;
  quantity: string;
  afterSuccess: (bought: PresalePurchase) => void;
  afterFailure: () => void;
}>('vantorix/ARTUVO/BUY_IN_PRESALE');
