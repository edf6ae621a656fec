/*
 * Does the form's two requests: creating a position and fetching the usual range for a pair. Each
 * outcome goes to the slice as an action, failures with their message. After a success the user is
 * also taken to the new position, unless they have left the page meanwhile.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { tellOnNextPage } from '@/core/flash/tellOnNextPage';
import { failureOf, get, postOnce } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { stayedHere } from '@/core/location/stayedHere';
import type { ActionOf } from '@/core/store';
import { translate } from '@/i18n';
import { isStarting } from '../position-details/feature';
import {
  calculateSuggestTickRange,
  calculateSuggestTickRangeError,
  calculateSuggestTickRangeSuccess,
  createAmmPosition,
  createAmmPositionError,
  resetAmmPositionCreateResult,
} from './actions';

export function* watchAmmPositionCreate() {
  yield* takeLeading(createAmmPosition, create); // a second press puts in nothing more
  // A newer request cancels the one before, so a late answer for the former pair is not put into
  // the slice.
  yield* takeLatest(calculateSuggestTickRange, suggest);
}

function* create({ payload }: ActionOf<typeof createAmmPosition>) {
  // Has to be taken before the request, to compare with the page on which it began.
  const isStillHere = stayedHere();
  try {
    const { ref } = yield* postOnce<{ ref: string }>('/api/v1/amm_positions', payload);
    // Comes before the check below, so that creating ends even for somebody who has left.
    yield* put(resetAmmPositionCreateResult());
    if (!isStillHere()) return;
    tellOnNextPage(translate('add_liquidity_successfully'), isStarting(ref));
    yield* put(stateGo({ type: 'root.ammPositionDetails', payload: { ref, reset: true } }));
  } catch (error) {
    yield* put(createAmmPositionError({ error: failureOf(error).message }));
  }
}

type Range = { tick_lower: number; tick_upper: number };

function* suggest({ payload }: ActionOf<typeof calculateSuggestTickRange>) {
  try {
    const range = yield* call(get<Range>, '/api/v1/amm_pools/common_tick_range', { ...payload });
    yield* put(calculateSuggestTickRangeSuccess(range));
  } catch (error) {
    yield* put(calculateSuggestTickRangeError({ error: failureOf(error, 'fetching_data_error').message }));
  }
}
