import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import { noticeError } from '@/core/toast';
import { fetchOrderBooks, fetchOrderBooksSuccess } from './actions';
import type { Amount } from './records';

type Fees = Record<string, Amount>;

let onItsWay: Promise<Fees> | undefined;

function ask() {
  const asked = get<Fees>('/api/v1/order_books');
  const end = () => {
    if (onItsWay === asked) onItsWay = undefined;
  };
  asked.then(end, end);
  onItsWay = asked;
  return asked;
}

/** The table names every book too: a page that opens needs it for several things, and asks once. */
export const bookFees = () => onItsWay ?? ask();

export function* watchOrderBook() {
  yield* takeLatest(fetchOrderBooks, load);
}

function* load() {
  try {
    yield* put(fetchOrderBooksSuccess(yield* call(ask)));
  } catch (error) {
    noticeError(failureOf(error).message);
  }
}
