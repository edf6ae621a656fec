import { call, put, select, takeLatest } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { earnHoldingChanged } from '../fund-money/actions';
import type { EarnFundPage } from '../records';
import { loadEarnFunds, loadEarnFundsError, loadEarnFundsSuccess } from './actions';
import { earnFundsList } from './slice';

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

/** Brings new amounts into the list that is open, under the dialogs of its reader. */
function* loadAnew() {
  const { meta } = yield* select(earnFundsList.select);
  if (!meta) return;
  const page = meta.current_page;
  try {
    const found = yield* call(get<EarnFundPage>, '/api/v1/earn_funds', { page });
    const now = yield* select(earnFundsList.select);
    if (!now.loading && now.meta?.current_page === page) yield* put(loadEarnFundsSuccess(found));
  } catch (error) {
    reportError(error); // the list stays as it was, until the next news
  }
}
