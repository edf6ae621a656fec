import { all, call, put, takeLatest } from 'typed-redux-saga';
import { type Amount, multiply } from '@/core/amounts';
import { failureOf, get } from '@/core/http';
import type { PoolState } from '@/core/market';
import { loadSwapFees, loadSwapFeesError, loadSwapFeesSuccess } from './actions';

export function* watchSwapFees() {
  yield* takeLatest(loadSwapFees, load);
}

/** Each pair's book takes a fee, and so does each pool. At the market's price a swap goes through whatever gives more. */
function* load() {
  try {
    const { pools, books } = yield* all({
      pools: call(get<{ amm_pools: PoolState[] }>, '/api/v1/amm_pools'),
      books: call(get<Record<string, Amount>>, '/api/v1/order_books'),
    });
    const ofPools = pools.amm_pools.map(({ fee = 0 }) => multiply(fee, 100));
    const ofBooks = Object.values(books).map(Number);
    yield* put(loadSwapFeesSuccess({ atMarketPrice: [...ofPools, ...ofBooks], atOwnPrice: ofBooks }));
  } catch (error) {
    yield* put(loadSwapFeesError(failureOf(error).message));
  }
}
