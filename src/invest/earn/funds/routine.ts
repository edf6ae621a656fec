/*
 * Loads the list of funds page by page and keeps it current. A change in a holding doesn't fetch
 * by itself: it dispatches the ordinary load action, so both ways run through the same watcher.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { earnHoldingChanged } from '../fund-money/actions';
import type { EarnFundPage } from '../records';
import { loadEarnFunds, loadEarnFundsError, loadEarnFundsSuccess } from './actions';
import { earnFundsList } from './slice';

/**
 * A newer request cancels the one under way, so a slow answer for page 1 can't replace page 2.
 */
export function* watchEarnFundsList() {
  yield* takeLatest(loadEarnFunds, endsRefresh(load));
  yield* takeLatest(earnHoldingChanged, loadAnew);
}

function* load({ payload: { page = 1 } }: ActionOf<typeof loadEarnFunds>) {
  try {
    yield* put(loadEarnFundsSuccess(yield* call(get<EarnFundPage>, '/api/v1/earn_funds', { page })));
  } catch (error) {
    yield* put(loadEarnFundsError({ message: failureOf(error).message }));
  }
}

/**
 * Asks for the page on view: on page 3 it loads page 3 again. Before a first load there is no
 * meta, and nothing is fetched.
 */
function* loadAnew() {
  const { meta } = yield* select(earnFundsList.select);
  if (meta) yield* put(loadEarnFunds({ page: meta.current_page }));
}
