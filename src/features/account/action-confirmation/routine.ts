/*
 * Carries a confirmation from its loading to its end: the server is asked for the action, a code
 * is sent, and the user is led to where the action belongs. The handlers talk to the server, and
 * the slice takes the results from the actions that they put. Denying, redirecting and cancelling
 * verifications run beside that: they leave the slice alone and end by moving the user to another
 * page.
 */
import { call, put, race, select, take, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { checkTouchIdAvailability } from '@/core/biometrics/actions';
import { cacheFlashMessage } from '@/core/flash';
import { clearFlashMessages } from '@/core/flash/actions';
import { ApiError, failureOf, get, post, postOnce, segment } from '@/core/http';
import { selectLocationType } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { reloadUser } from '@/core/session/actions';
import { type ActionOf, untilLogout } from '@/core/store';
import { translate } from '@/i18n';
import { deviceName } from '@/platform/deviceName';
import {
  actionIsOver,
  actionVerificationsCancel,
  cancelActionConfirmation,
  cancelActionConfirmationEnd,
  denyAction,
  getAction,
  getActionError,
  getActionRedirect,
  getActionSuccess,
  submitAction,
  submitActionError,
  submitActionSuccess,
} from './actions';
import { cancelDone, cancelFailed, destinations } from './destinations';
import { leadOn } from './leadOn';
import type { ActionConfirmation } from './records';
import { actionConfirmationsSlice } from './slice';

const pathOf = (id: number | string) => `/api/v1/action_confirmations/${segment(id)}`;

/**
 * A newer getAction replaces the one under way, so a late answer for the old id can't overwrite
 * the new one. Submitting, cancelling and denying work the other way round: while one runs,
 * further ones are ignored, and a double press sends one code.
 */
export const watchActionConfirmations = untilLogout(function* () {
  yield* takeLatest(getAction, handleGetAction);
  yield* takeLeading(submitAction, handleSubmitAction);
  yield* takeLeading(cancelActionConfirmation, handleCancelActionConfirmation);
  yield* takeLatest(getActionRedirect, handleGetActionRedirect);
  yield* takeLeading(denyAction, handleDenyAction);
  yield* takeEvery(actionVerificationsCancel, handleActionVerificationsCancel);
});

function* handleGetAction({ payload: id }: ActionOf<typeof getAction>) {
  try {
    const confirmation = yield* call(get<ActionConfirmation>, pathOf(id));
    // A confirmed action asks for no code: its user is led on while the slice still says that it
    // is loading, since getActionSuccess comes after.
    if (confirmation.status === 'confirmed') yield* leadOn(confirmation);
    else yield* put(checkTouchIdAvailability());
    yield* put(getActionSuccess(confirmation));
  } catch (error) {
    failureOf(error);
    if (isGone(error)) yield* put(actionIsOver());
    yield* put(getActionError());
  }
}

function* handleSubmitAction({ payload: token }: ActionOf<typeof submitAction>) {
  const { actionConfirmation, trustThisDevice } = yield* select(actionConfirmationsSlice.select);
  // The slice has set submitting by now, so an empty code or an action that isn't loaded has to
  // end in an error too, here without a reason.
  if (!token || !actionConfirmation) return yield* put(submitActionError());
  const { id } = actionConfirmation;
  yield* put(clearFlashMessages());
  try {
    const confirmed = yield* postOnce<ActionConfirmation>(`${pathOf(id)}/confirm`, {
      ...{ id, token, trust_this_device: trustThisDevice },
      ...(trustThisDevice && { device: deviceName() }),
    });
    // Goes out before the move and with the whole answer: the slice keeps nothing of it but the
    // new status, so a listener has to take a new key from this payload.
    yield* put(submitActionSuccess(confirmed));
    if (yield* isStillAsked()) yield* leadOn(confirmed);
  } catch (error) {
    yield* put(submitActionError(failureOf(error).message));
    yield* seeWhetherOver(id);
  }
}

/** Whoever has gone elsewhere meanwhile stays there. */
function* isStillAsked() {
  return (yield* select(selectLocationType)) === 'root.actionConfirmationConfirm';
}

const isGone = (error: unknown) => error instanceof ApiError && error.status === 404;

/** After a few wrong codes the servers cancel an action: nobody should go on typing. */
function* seeWhetherOver(id: number) {
  try {
    yield* call(get, pathOf(id));
  } catch (error) {
    // The user may have opened another action meanwhile: if 7 was refused and the slice now holds
    // 8, or null while 8 is loading, 8 must not be marked as over. A failure other than a 404
    // doesn't show that the action is gone, and changes nothing.
    const { actionConfirmation } = yield* select(actionConfirmationsSlice.select);
    if (isGone(error) && actionConfirmation?.id === id) yield* put(actionIsOver());
  }
}

/** The feature of the action says it if it was too late. */
function* handleCancelActionConfirmation({ payload }: ActionOf<typeof cancelActionConfirmation>) {
  const cancel = destinations[payload.actionable_type]?.cancel;
  if (!cancel) return;
  yield* put(cancel(payload.actionable));
  // The next page asks how things stand: before the servers have answered it would find everything as it was.
  const { done } = yield* race({ done: take(cancelDone), failed: take(cancelFailed) });
  yield* put(cancelActionConfirmationEnd());
  // If the failure came first, done is undefined. A fiat withdrawal in "EUR" that was taken back
  // leads to the form for a new one in "eur"; one that was too late leads to its own details.
  if (yield* isStillAsked()) yield* leadOn(payload, Boolean(done));
}

function* handleGetActionRedirect({ payload: id }: ActionOf<typeof getActionRedirect>) {
  try {
    yield* leadOn(yield* call(get<ActionConfirmation>, pathOf(id)));
  } catch (error) {
    const { message } = failureOf(error);
    cacheFlashMessage({ type: 'danger', text: isGone(error) ? translate('action_confirmation_not_found') : message });
    yield* put(stateGo({ type: 'root.landing' }));
  }
}

function* handleDenyAction({ payload: id }: ActionOf<typeof denyAction>) {
  try {
    yield* call(post, `${pathOf(id)}/cancel`);
    cacheFlashMessage({ type: 'success', text: translate('action_denied') });
  } catch (error) {
    cacheFlashMessage({ type: 'danger', text: failureOf(error).message });
  }
  // Stands after the try, so a failed cancel leads there too: whoever never asked for the action
  // needs that page all the more.
  yield* put(stateGo({ type: 'root.settings.deactivate_my_account' }));
}

/** Our mail leads here whoever never asked for their codes to be turned off: somebody else is in their account. */
function* handleActionVerificationsCancel({ payload: id }: ActionOf<typeof actionVerificationsCancel>) {
  try {
    yield* call(post, `/api/v1/action_verifications/${segment(id)}/cancel`);
    yield* put(reloadUser({ hideLoading: true }));
    cacheFlashMessage({ type: 'success', text: translate('action_verification_cancelled_successfully') });
  } catch (error) {
    failureOf(error); // reports what is a bug
    const reason = isGone(error) ? 'action_verification_not_found_or_expired' : 'action_verification_not_cancelled';
    cacheFlashMessage({ type: 'danger', text: translate(reason) });
  }
  yield* put(stateGo({ type: 'root.settings.deactivate_my_account' }));
}
