/*
 * Asks the servers whether the user has a turn, and lets them draw the gift. Both answers go to
 * the slice as success or failure actions, which the pages read from there.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { ApiError, failureOf, get, postOnce } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { getRandomGift, notPermission, verifyhasWheelOfSpin } from './actions';
import type { SpinAnswer, TurnAnswer, WheelCampaign } from './records';

export function* watchSolviraSpinWheel() {
  // A newer question cancels the older one, so a late answer about a wheel already left can't
  // overwrite the current one.
  yield* takeLatest(verifyhasWheelOfSpin.request, askForTurn);
  yield* takeLeading(getRandomGift.request, spin); // a second press spends no second turn
}

const pathOf = (wheel: WheelCampaign) => `/api/v1/lucky_wheels/${wheel}`;

function* askForTurn({ payload: { entityType } }: ActionOf<typeof verifyhasWheelOfSpin.request>) {
  try {
    const { has_turn } = yield* call(get<TurnAnswer>, pathOf(entityType));
    yield* put(has_turn ? verifyhasWheelOfSpin.requestSuccess() : verifyhasWheelOfSpin.requestFailure());
  } catch (error) {
    noticeError(failureOf(error).message);
    // An unanswered question counts as no turn. That only hides the hint: the wheel can still be
    // spun.
    yield* put(verifyhasWheelOfSpin.requestFailure());
  }
}

function* spin({ payload: { entityType } }: ActionOf<typeof getRandomGift.request>) {
  try {
    yield* put(getRandomGift.requestSuccess(yield* postOnce<SpinAnswer>(`${pathOf(entityType)}/spin`, {})));
  } catch (error) {
    // Comes first in either case, so the button stops loading before the user learns why. A 403
    // opens the popup about turns; other errors become a notice.
    yield* put(getRandomGift.requestFailure());
    if (error instanceof ApiError && error.status === 403) yield* put(notPermission());
    else noticeError(failureOf(error).message);
  }
}
