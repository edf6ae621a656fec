import { all, call, delay, put, race, take, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { get } from '@/core/http';
import { messagesMissed, type SocketMessage, subscribe } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import {
  fetchOrderBookPriceLevelStateChange,
  fetchOrderBooksSuccess,
  initOrderBookPriceLevelStateChanges,
  setOrderBookPriceLevelStateChanges,
  subscribeOrderBookPriceLevelStateChanges,
  unsubscribeOrderBookPriceLevelStateChanges,
  updateOrderBookPriceLevelStateChanges,
} from './actions';
import { EventPool } from './EventPool';
import { followForEachPage } from './followForEachPage';
import { bookFees } from './loadBookFees';
import { forgetOrderBooks, handleOrderBookPriceLevelStatesUpdate } from './marketMessages';
import type { OrderBookPriceLevels } from './records';

export function* watchOrderBookPriceLevelStateChanges() {
  yield* takeEvery(initOrderBookPriceLevelStateChanges, loadAndFollow);
  yield* takeEvery(fetchOrderBookPriceLevelStateChange, ({ payload }) => load(payload));
  yield* followForEachPage(
    subscribeOrderBookPriceLevelStateChanges,
    unsubscribeOrderBookPriceLevelStateChanges,
    follow,
  );
  yield* takeEvery([setOrderBookPriceLevelStateChanges, updateOrderBookPriceLevelStateChanges], ({ payload }) =>
    handleOrderBookPriceLevelStatesUpdate(payload),
  );
}

function* loadAndFollow({ payload: keys }: ActionOf<typeof initOrderBookPriceLevelStateChanges>) {
  yield* put(subscribeOrderBookPriceLevelStateChanges(keys));
  yield* put(fetchOrderBookPriceLevelStateChange(keys));
}

const bookChanged = ({ key, priceLevels }: SocketMessage<OrderBookPriceLevels & { key: string }>) =>
  handleOrderBookPriceLevelStatesUpdate({ [key]: { priceLevels } });

let allKeys: string[] | undefined;

/** Every book that the exchange has, named by its table of fees, which quotes need as well; nothing without a network. */
function* everyBook() {
  try {
    if (!allKeys) {
      const fees = yield* call(bookFees);
      yield* put(fetchOrderBooksSuccess(fees));
      allKeys = Object.keys(fees);
    }
  } catch (error) {
    reportError(error);
  }
  return allKeys;
}

/** How many pages follow each book. */
const followers = new Map<string, number>();

function* load(keys?: string[]) {
  try {
    const { books } = yield* all({
      books: call(get<Record<string, OrderBookPriceLevels>>, '/api/v1/order_book_levels', { keys }),
      names: call(everyBook), // only with them can books be followed
    });
    handleOrderBookPriceLevelStatesUpdate(books);
    // Whoever asked may be gone.
    const hasAll = !keys && Object.keys(books).every(key => followers.has(key));
    if (hasAll) EventPool.orderBooks.setState(known => ({ ...known, hasAll }));
  } catch (error) {
    reportError(error); // quotes go on with the levels that are there
  }
}

/** In ms: without the names of the books nobody is quoted anything. */
const ASK_AGAIN = 5000;

function* follow({ payload: keys }: ActionOf<typeof subscribeOrderBookPriceLevelStateChanges>) {
  const releases = new Map<string, () => void>();
  try {
    for (let isNew = true; ; isNew = false) {
      const books = keys ?? (yield* everyBook());
      for (const key of books ?? []) {
        if (releases.has(key)) continue;
        const book = { channel: `order_book_${key}`, event: 'update', callback: bookChanged };
        releases.set(key, yield* subscribe(book));
        followers.set(key, (followers.get(key) ?? 0) + 1);
      }
      if (!isNew) yield* load(keys); // a page that opens loads them itself
      yield* race({ missed: take(messagesMissed), ...(!books && { again: delay(ASK_AGAIN) }) });
    }
  } finally {
    for (const release of releases.values()) release();
    forgetOrderBooks([...releases.keys()].filter(isLeftAlone));
  }
}

/** Takes one follower of a book away, and says whether it was the last. */
function isLeftAlone(key: string) {
  const others = (followers.get(key) ?? 1) - 1;
  if (others > 0) followers.set(key, others);
  else followers.delete(key);
  return others <= 0;
}
