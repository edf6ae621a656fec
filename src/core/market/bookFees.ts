import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import { defineSlice } from '@/core/store/slice';
import { noticeError } from '@/core/toast';
import { fetchOrderBooks, fetchOrderBooksSuccess } from './actions';
import type { Amount } from './records';

/** What the order books take, in per cent, by "btc_usdt". */
export const orderBookSlice = defineSlice({
  key: 'orderBook',
  initial: { feePercentages: {} as Record<string, Amount> },
  on: on => {
    on(fetchOrderBooksSuccess, ({ feePercentages }, fees) => ({ feePercentages: { ...feePercentages, ...fees } }));
  },
});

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
