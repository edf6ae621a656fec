/*
 * Carries out the toolbox requests against the server and reports how they ended. A watcher starts
 * one handler per action; each sends a PUT request, then puts a success or an error action for the
 * reducers. Failures are told in different ways: switching shows a toast, a schedule leaves its
 * message on the offer for the dialog, and deleting shows a flash message.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { addFlashMessage, clearFlashMessages } from '@/core/flash/actions';
import { cacheFlashMessage } from '@/core/flash/cache';
import { failureOf, putRequest, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { translate } from '@/i18n';
import {
  deleteOffer,
  deleteOfferError,
  deleteOfferSuccess,
  disableOffer,
  disableOfferError,
  disableOfferSuccess,
  enableOffer,
  enableOfferError,
  enableOfferSuccess,
  updateOfferSchedule,
  updateOfferScheduleError,
  updateOfferScheduleSuccess,
} from './actions';

/** Every action gets its own run: people work on several of their offers at once. */
export function* watchOfferToolbox() {
  // A run doesn't wait for earlier ones or cancel them, even for the same offer.
  yield* takeEvery(enableOffer, handleEnableOffer);
  yield* takeEvery(disableOffer, handleDisableOffer);
  yield* takeEvery(updateOfferSchedule, handleUpdateOfferSchedule);
  yield* takeEvery(deleteOffer, handleDeleteOffer);
}

/**
 * The command brings its own slash; an empty one addresses the offer itself, as saving a schedule
 * does.
 */
const path = (id: number, command: string) => `/api/v1/my_offers/${segment(id)}${command}`;

/** Switches an offer on or off. */
const switchWith = (command: string, succeeded: typeof enableOfferSuccess, failed: typeof enableOfferError) =>
  function* switchOffer({ payload }: ActionOf<typeof enableOffer>) {
    // The payload is an offer record, so its type is renamed here to what the answering actions
    // expect.
    const { id, offer_type: offerType, isFilterAllOffers } = payload;
    try {
      yield* call(putRequest, path(id, command));
      yield* put(succeeded({ id, offerType, isFilterAllOffers }));
    } catch (error) {
      const failure = failureOf(error);
      // The switch goes back to where it was: without a word, its owner would take the offer for off, or for on.
      yield* call(noticeError, failure.message);
      yield* put(failed({ error: failure, id, offerType }));
    }
  };
export const handleEnableOffer = switchWith('/enable', enableOfferSuccess, enableOfferError);
export const handleDisableOffer = switchWith('/disable', disableOfferSuccess, disableOfferError);

export function* handleUpdateOfferSchedule({ payload }: ActionOf<typeof updateOfferSchedule>) {
  const { id, offerType, timer } = payload;
  try {
    yield* call(putRequest, path(id, ''), { ...timer });
    // The payload goes back whole, since the reducer needs its timer to store the new hours.
    yield* put(updateOfferScheduleSuccess(payload));
  } catch (error) {
    // No toast here: the reducer turns this error into updateScheduleError, which keeps the dialog
    // open and is shown in it.
    yield* put(updateOfferScheduleError({ error: failureOf(error), id, offerType }));
  }
}

export function* handleDeleteOffer({ payload }: ActionOf<typeof deleteOffer>) {
  const { id, offerType, cacheFlash } = payload;
  try {
    yield* call(putRequest, path(id, '/remove'));
    const text = translate('offer_deleted');
    // The message is stored or shown before the success action takes the offer out of the lists.
    if (cacheFlash) cacheFlashMessage({ type: 'success', text });
    else yield* put(addFlashMessage({ type: 'success', message: text }));
    yield* put(deleteOfferSuccess({ id, offerType }));
  } catch (error) {
    // Older messages go first, so the refusal doesn't stand beside them.
    yield* put(clearFlashMessages());
    yield* put(addFlashMessage({ type: 'danger', message: translate('offer_cant_delete') }));
    yield* put(deleteOfferError({ error: failureOf(error), id, offerType }));
  }
}
