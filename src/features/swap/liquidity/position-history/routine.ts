import { call, put, takeEvery, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, putOnce, segment } from '@/core/http';
import { followForEachPage } from '@/core/market/followForEachPage';
import type { ActionOf } from '@/core/store';
import { oncePer } from '@/core/store/oncePer';
import { noticeError } from '@/core/toast';
import { followPositions } from '../followPositions';
import type { AmmPosition, AmmPositionPage } from '../records';
import {
  loadAmmPositions,
  loadAmmPositionsError,
  loadAmmPositionsSuccess,
  onUpdateAmmPosition,
  removeAmmPosition,
  removeAmmPositionError,
  subscribeAmmPositionUpdates,
  unsubscribeAmmPositionUpdates,
} from './actions';

export function* watchLiquidityHistory() {
  yield* takeLatest(loadAmmPositions, endsRefresh(load));
  yield* followForEachPage(subscribeAmmPositionUpdates, unsubscribeAmmPositionUpdates, () => followPositions(hear));
}

export function* watchLiquidityItem() {
  yield* takeEvery(removeAmmPosition, oncePer(String, remove));
}

function* load({ payload: { tabStatus, page = 1, perPage } }: ActionOf<typeof loadAmmPositions>) {
  const query = { tabStatus, page, per_page: perPage };
  try {
    yield* put(loadAmmPositionsSuccess(yield* call(get<AmmPositionPage>, '/api/v1/amm_positions', query)));
  } catch (error) {
    yield* put(loadAmmPositionsError({ error: failureOf(error, 'fetching_data_error').message }));
  }
}

function* hear(position: AmmPosition) {
  yield* put(onUpdateAmmPosition(position));
}

/** That it has begun is told by the position itself. */
function* remove(ref: string) {
  try {
    yield* putOnce(`/api/v1/amm_positions/${segment(ref)}/remove`, {});
  } catch (thrown) {
    const error = failureOf(thrown).message;
    yield* put(removeAmmPositionError({ ref, error }));
    noticeError(error);
  }
}
