import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import { noticeError } from '@/core/toast';
import { fetchOrderBooks, fetchOrderBooksSuccess } from './actions';
import type { Amount } from './records';

export function* watchOrderBook() {
  yield* takeLatest(fetchOrderBooks, load);
}

function* load() {
  try {
    yield* put(fetchOrderBooksSuccess(yield* call(get<Record<string, Amount>>, '/api/v1/order_books')));
  } catch (error) {
    noticeError(failureOf(error).message);
  }
}
