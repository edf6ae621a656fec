import { call, put, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import type { EarnRebalancePage } from '../records';
import { loadEarnRebalanceRecords, loadEarnRebalanceRecordsError, loadEarnRebalanceRecordsSuccess } from './actions';

export function* watchEarnRebalanceRecords() {
  yield* takeLatest(loadEarnRebalanceRecords, endsRefresh(load));
}

function* load({ payload: { fundId, page = 1 } }: ActionOf<typeof loadEarnRebalanceRecords>) {
  const path = `/api/v1/earn_funds/${segment(fundId)}/rebalance_records`;
  try {
    yield* put(loadEarnRebalanceRecordsSuccess(yield* call(get<EarnRebalancePage>, path, { page })));
  } catch (error) {
    yield* put(loadEarnRebalanceRecordsError({ message: failureOf(error).message }));
  }
}
