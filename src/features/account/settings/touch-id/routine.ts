/*
 * Does the work behind the touch id page: confirming by touch, turning it on with a typed code,
 * and turning it off by a touch or a typed code. The server, the key on the phone and the user's
 * record have to agree, so the server is asked first and the rest follows its answer. Both ways of
 * turning off share one last step, and each failure of a request ends in a notice and a reload of
 * the user.
 */
import { call, put, select, takeLeading } from 'typed-redux-saga';
import { authenticateTouchId, confirmWithTouchId, removeTouchIdKey, saveTouchIdKey } from '@/core/biometrics';
import {
  checkHasTouchIdKey,
  disableTouchIdFinish,
  enableTouchId,
  enableTouchIdFinish,
  enableTouchIdSuccess,
  requestConfirmWithTouchIdWithoutToken,
  startDisableTouchId,
  submitDisableTouchId,
  touchIdConfirmedWithoutToken,
} from '@/core/biometrics/actions';
import { failureOf, postOnce } from '@/core/http';
import { selectUserId, updateUser } from '@/core/session';
import { reloadUser } from '@/core/session/actions';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';

/**
 * Each watcher drops its action while its own run lasts, so a second press doesn't send a code
 * twice.
 */
export const watchTouchIdSettings = untilLogout(function* () {
  yield* takeLeading(requestConfirmWithTouchIdWithoutToken, seeUser);
  yield* takeLeading(enableTouchId, enable);
  yield* takeLeading(startDisableTouchId, disableByTouch);
  yield* takeLeading(submitDisableTouchId, disableByCode);
});

/**
 * Only passes on the outcome of the touch; no key is stored and the server is not asked yet.
 */
function* seeUser() {
  yield* put(touchIdConfirmedWithoutToken(yield* call(authenticateTouchId)));
}

function* enable({ payload }: ActionOf<typeof enableTouchId>) {
  const userId = (yield* select(selectUserId)) ?? '';
  try {
    const { secret } = yield* postOnce<{ secret: string }>('/api/v1/touch_id/enable', {
      authy_code: payload.authenticator_code,
    });
    // Comes before the record changes: if the key can't be stored, the error skips all steps of
    // success below.
    yield* keepKey(userId, secret);
    yield* updateUser({ touch_id_enabled: true });
    // Together with availability this makes the page say that touch id is on here, not elsewhere.
    yield* put(checkHasTouchIdKey(true));
    yield* put(enableTouchIdSuccess());
    noticeSuccess(translate('touch_id_is_on'));
  } catch (error) {
    yield* tell(error);
  }
  // Reached after success and failure alike.
  yield* put(enableTouchIdFinish());
}

/** Without its key on this phone touch id is of no use, and in the way of the next try: then it goes off again. */
function* keepKey(userId: number | string, secret: string) {
  try {
    yield* call(saveTouchIdKey, userId, secret);
  } catch (error) {
    // The fresh secret itself yields the code for turning off, so the user need not type another.
    // The module is loaded only when this case occurs.
    const { oneTimeCode } = yield* call(() => import('@/core/biometrics/oneTimeCode'));
    yield* postOnce('/api/v1/touch_id/disable', { authy_code: oneTimeCode(secret) });
    // Thrown again so that the caller reports the failure instead of announcing success.
    throw error;
  }
}

function* disableByTouch() {
  const userId = (yield* select(selectUserId)) ?? '';
  const prompt = translate('touch_id_turn_off_prompt');
  // Who was not recognised has been told so.
  const code = yield* call(() => confirmWithTouchId(userId, prompt).catch(() => undefined));
  // No code means no request: touch id stays on and only the submitting state ends.
  if (code) yield* turnOff(code);
  yield* put(disableTouchIdFinish());
}

function* disableByCode({ payload }: ActionOf<typeof submitDisableTouchId>) {
  yield* turnOff(payload.authenticator_code);
  yield* put(disableTouchIdFinish());
}

/**
 * Takes a code from either source, a touch or the keyboard, as the server gets both in the same
 * field. It handles its own errors, so the callers reach their finish action.
 */
function* turnOff(authy_code: string) {
  const userId = (yield* select(selectUserId)) ?? '';
  try {
    yield* postOnce('/api/v1/touch_id/disable', { authy_code });
    yield* updateUser({ touch_id_enabled: false });
    yield* put(checkHasTouchIdKey(false));
    noticeSuccess(translate('touch_id_is_off'));
    // Stands after the request, so that a refusal leaves the key on the phone for another try.
    yield* call(removeTouchIdKey, userId);
  } catch (error) {
    yield* tell(error);
  }
}

/**
 * The shared end of a failed change: shows the message, then starts a reload without waiting for
 * it.
 */
function* tell(error: unknown) {
  noticeError(failureOf(error).message);
  // Another device may have changed it meanwhile.
  yield* put(reloadUser({ hideLoading: true }));
}
