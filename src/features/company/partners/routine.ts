/*
 * Does the requests behind both partner pages and reports their outcome as actions for the slice.
 * The contact form gets its success or failure as a message to show, while joining the programme
 * tells a failure through a notice and leaves the slice only a flag to lower.
 */
import { call, delay, put, race, take, takeEvery, takeLeading } from 'typed-redux-saga';
import { ApiError, failureOf, post } from '@/core/http';
import { reloadUser, setCurrentUser, setUserLoading } from '@/core/session/actions';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { translate } from '@/i18n';
import {
  activatePartner,
  activatePartnerError,
  activatePartnerSuccess,
  submitContact,
  submitContactError,
  submitContactSuccess,
} from './actions';

const ARRIVED = 'Thanks for your message. We will contact you shortly for further discussion.';
/** How long a failure stays in sight, in ms. */
const READING_TIME = 4000;

export function* watchPartners() {
  yield* takeEvery(submitContact, handleSubmitContact);
  // Presses made while an activation is still running start no second request.
  yield* takeLeading(activatePartner, handleActivatePartner);
}

export function* handleSubmitContact({ payload }: ActionOf<typeof submitContact>) {
  try {
    yield* call(post, '/api/v1/contact_messages', { contact_message: payload });
    yield* put(submitContactSuccess(translate(ARRIVED)));
  } catch (error) {
    yield* put(submitContactError(failureOf(error, 'Internal server error').message));
    yield* delay(READING_TIME);
    // The same action with null takes the message away again after the 4000 ms.
    yield* put(submitContactError(null));
  }
}

const isLoadingOver = (action: { type: string; payload?: unknown }) =>
  action.type === setUserLoading.type && !action.payload;

export function* handleActivatePartner() {
  try {
    yield* call(post, '/api/v1/partner_program/activate');
    yield* put(reloadUser());
    // A user who could not be loaded is never set.
    const { user } = yield* race({ user: take(setCurrentUser), end: take(isLoadingOver) });
    // The race leaves user undefined when loading ended first, so joining counts as failed
    // although the post went through.
    if (!user) throw new ApiError('');
    yield* put(activatePartnerSuccess());
  } catch (error) {
    noticeError(failureOf(error).message);
    yield* put(activatePartnerError());
  }
}
