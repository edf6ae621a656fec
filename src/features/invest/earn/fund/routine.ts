/*
 * Loads one fund from the servers into the store, on request or when holdings changed.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { earnHoldingChanged } from '../fund-money/actions';
import type { EarnFund } from '../records';
import { loadEarnFundDetails, loadEarnFundDetailsError, loadEarnFundDetailsSuccess } from './actions';
import { earnFundDetails } from './slice';

export function* watchEarnFundDetails() {
  yield* takeLatest(loadEarnFundDetails, endsRefresh(load));
  // Goes through the load action again, so takeLatest above drops an older request and its late
  // answer.
  yield* takeLatest(earnHoldingChanged, loadAnew);
}

function* load({ payload: { id } }: ActionOf<typeof loadEarnFundDetails>) {
  try {
    yield* put(loadEarnFundDetailsSuccess(yield* call(get<EarnFund>, `/api/v1/earn_funds/${segment(id)}`)));
  } catch (error) {
    yield* put(loadEarnFundDetailsError({ message: failureOf(error).message }));
  }
}

function* loadAnew() {
  const { fund } = yield* select(earnFundDetails.select);
  // Without a loaded fund there is nothing to renew, and no id to ask for.
  if (fund) yield* put(loadEarnFundDetails({ id: fund.id }));
}
