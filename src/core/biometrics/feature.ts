/*
 * Finds out on request whether a finger or face can be used here, stores the answer, and then
 * looks whether the user's key is present. A connected keeper is asked in place of the platform's
 * sensor check, which says no by throwing and not by its result.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import type { Feature } from '@/core/store';
import { isBiometrySupported } from '@/platform/biometrics';
import { checkHasTouchIdKey, checkTouchIdAvailability, setTouchIdAvailability } from './actions';
import { keeperAround } from './keyKeeper';
import { mobileAppSlice } from './slice';
import { checkHasTouchId } from './touchIdKey';

function* watchMobileApp() {
  yield* takeEvery(checkTouchIdAvailability, onCheckTouchIdAvailability);
}

function* onCheckTouchIdAvailability() {
  try {
    const keeper = keeperAround();
    // The method is handed over without its keeper, so an implementation cannot rely on "this". A
    // no ends the routine here, and hasTouchIdKey keeps its last value.
    if (keeper && !(yield* call(keeper.isAvailable))) return yield* put(setTouchIdAvailability(false));
    if (!keeper) yield* call(isBiometrySupported);
    yield* put(setTouchIdAvailability(true));
    yield* put(checkHasTouchIdKey(yield* call(checkHasTouchId)));
  } catch {
    yield* put(setTouchIdAvailability(false)); // nothing set up, or no sensor at all
  }
}

export const biometricsFeature: Feature = { slices: [mobileAppSlice], routines: { watchMobileApp } };
