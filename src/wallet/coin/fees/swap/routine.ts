import { all, call, put, takeLatest } from 'typed-redux-saga';
import { type Amount, multiply } from '@/core/amounts';
import { failureOf, get } from '@/core/http';
import type { PoolState } from '@/core/market';
import { loadSwapFees, loadSwapFeesError, loadSwapFeesSuccess } from './actions';

export function* watchSwapFees() {
  yield* takeLatest(loadSwapFees, load);
}

/** Pools trade at the market's price and keep a part; orders at one's own price pay by their pair's book. */
function* load() {
  try {
    const { pools, books } = yield* all({
      pools: call(get<{ amm_pools: PoolState[] }>, '/api/v1/amm_pools'),
      books: call(get<Record<string, Amount>>, '/api/v1/order_books'),
    });
    const atMarketPrice = pools.amm_pools.map(({ fee = 0 }) => multiply(fee, 100));
    yield* put(loadSwapFeesSuccess({ atMarketPrice, atOwnPrice: Object.values(books).map(Number) }));
  } catch (error) {
    yield* put(loadSwapFeesError(failureOf(error).message));
  }
}
