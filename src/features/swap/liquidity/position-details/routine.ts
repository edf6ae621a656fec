/*
 * Does the requests for a position and follows its live updates. A load ends in a success or an
 * error action for the slice. Taking out and harvesting only send their request; the outcome comes
 * back through `hear`. Failures are caught in each worker, so they don't end the watchers.
 */
import { call, fork, put, takeEvery, takeLatest } from 'typed-redux-saga';
import { failureOf, get, postOnce, putOnce, segment } from '@/core/http';
import { keepFollowing } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import { oncePer } from '@/core/store/oncePer';
import { noticeError } from '@/core/toast';
import { joinPositions } from '../followPositions';
import type { AmmPosition } from '../records';
import {
  fetchAmmPosition,
  fetchAmmPositionError,
  fetchAmmPositionSuccess,
  harvestAmmPosition,
  harvestAmmPositionError,
  harvestAmmPositionPending,
  onUpdateAmmPosition,
  removeAmmPosition,
  removeAmmPositionError,
  subscribeAmmPositionUpdates,
  unsubscribeAmmPositionUpdates,
} from './actions';

export function* watchAmmPositionDetails() {
  // A newer load cancels the one still running, so a late answer for the previous position cannot
  // replace the current one.
  yield* takeLatest(fetchAmmPosition, load);
  yield* takeEvery(removeAmmPosition, oncePer(String, remove));
  yield* takeEvery(harvestAmmPosition, oncePer(String, harvest));
  yield* fork(keepFollowing, {
    open: subscribeAmmPositionUpdates,
    close: unsubscribeAmmPositionUpdates,
    // Passes on what it hears without looking at the ref; the slice does that.
    join: () => joinPositions(hear),
    catchUp: function* (ref: string) {
      // Goes through the action, so that this load too is cancelled by a newer one.
      yield* put(fetchAmmPosition(ref));
    },
  });
}

const pathOf = (ref: string) => `/api/v1/amm_positions/${segment(ref)}`;

function* load({ payload: ref }: ActionOf<typeof fetchAmmPosition>) {
  if (!ref) return;
  try {
    yield* put(fetchAmmPositionSuccess({ ammPosition: yield* call(get<AmmPosition>, pathOf(ref)) }));
  } catch (error) {
    yield* put(fetchAmmPositionError({ error: failureOf(error, 'fetching_data_error').message }));
  }
}

function* hear(position: AmmPosition) {
  yield* put(onUpdateAmmPosition(position));
}

// What becomes of both is told by the position itself, when it has happened.
function* remove(ref: string) {
  try {
    yield* putOnce(`${pathOf(ref)}/remove`, {});
  } catch (thrown) {
    const error = failureOf(thrown).message;
    // Clears the mark that the slice set on the request itself.
    yield* put(removeAmmPositionError({ error }));
    noticeError(error);
  }
}

function* harvest(ref: string) {
  // The slice does not react to the harvest request, so the mark is set here, before the call.
  yield* put(harvestAmmPositionPending(true));
  try {
    yield* postOnce(`${pathOf(ref)}/harvest`, {});
  } catch (thrown) {
    const error = failureOf(thrown).message;
    yield* put(harvestAmmPositionPending(false));
    yield* put(harvestAmmPositionError({ error }));
    noticeError(error);
  }
}
