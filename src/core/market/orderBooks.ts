import { all, call, put, take, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { get, segment } from '@/core/http';
import { messagesMissed, type SocketMessage, subscribe } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import {
  fetchOrderBookPriceLevelStateChange,
  initOrderBookPriceLevelStateChanges,
  setOrderBookPriceLevelStateChanges,
  subscribeOrderBookPriceLevelStateChanges,
  unsubscribeOrderBookPriceLevelStateChanges,
  updateOrderBookPriceLevelStateChanges,
} from './actions';
import { followForEachPage } from './followForEachPage';
import { bookFees } from './loadBookFees';
import { handleOrderBookPriceLevelStatesUpdate } from './marketMessages';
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

/** Every book that the exchange has, named by its table of fees. */
function* everyBook() {
  try {
    allKeys ??= Object.keys(yield* call(bookFees));
  } catch (error) {
    reportError(error);
  }
  return allKeys ?? [];
}

function* load(keys?: string[]) {
  const books = keys ?? (yield* everyBook());
  yield* all(books.map(key => call(loadBook, key)));
}

function* loadBook(key: string) {
  try {
    const book = yield* call(get<OrderBookPriceLevels>, `/api/v1/order_books/${segment(key)}`);
    handleOrderBookPriceLevelStatesUpdate({ [key]: book });
  } catch (error) {
    reportError(error); // quotes go on with the levels that are there
  }
}

function* follow({ payload: keys }: ActionOf<typeof subscribeOrderBookPriceLevelStateChanges>) {
  const releases = new Map<string, () => void>();
  try {
    for (;;) {
      // Without a network nobody can name the books: they are joined when it is back.
      for (const key of keys ?? (yield* everyBook())) {
        if (releases.has(key)) continue;
        const book = { channel: `order_book_${key}`, event: 'update', callback: bookChanged };
        releases.set(key, yield* subscribe(book));
      }
      yield* take(messagesMissed);
      yield* load(keys);
    }
  } finally {
    for (const release of releases.values()) release();
  }
}
