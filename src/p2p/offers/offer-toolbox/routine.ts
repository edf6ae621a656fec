/*
 * Carries out the commands that people give on their own offers. watchOfferToolbox starts a
 * handler for each action; the handler sends one PUT request and then puts either the success or
 * the error action. Handlers catch their failures themselves, because an error that escaped from a
 * forked run would end the watcher and its other runs too. Deleting is the one command that also
 * shows a message.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { addFlashMessage, clearFlashMessages } from '@/core/flash/actions';
import { cacheFlashMessage } from '@/core/flash/cache';
import { failureOf, putRequest, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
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
  // takeEvery doesn't cancel earlier runs, so two commands on the same offer both go out, and
  // their answers may come back in either order.
  yield* takeEvery(enableOffer, handleEnableOffer);
  yield* takeEvery(disableOffer, handleDisableOffer);
  yield* takeEvery(updateOfferSchedule, handleUpdateOfferSchedule);
  yield* takeEvery(deleteOffer, handleDeleteOffer);
}

/**
 * The command brings its own slash: '/enable' follows the id, while an empty command addresses the
 * offer itself, as the schedule update does.
 */
const path = (id: number, command: string) => `/api/v1/my_offers/${segment(id)}${command}`;

export function* handleEnableOffer({ payload: offer }: ActionOf<typeof enableOffer>) {
  // isFilterAllOffers goes along only with the success; the error action carries the id and the
  // side, enough to name the offer that failed.
  const { id, offer_type: offerType, isFilterAllOffers } = offer;
  try {
    yield* call(putRequest, path(id, '/enable'));
    yield* put(enableOfferSuccess({ id, offerType, isFilterAllOffers }));
  } catch (error) {
    yield* put(enableOfferError({ error: failureOf(error), id, offerType }));
  }
}

export function* handleDisableOffer({ payload: offer }: ActionOf<typeof disableOffer>) {
  // Mirrors handleEnableOffer, down to the fields that each outcome carries; a change to one
  // usually belongs in both.
  const { id, offer_type: offerType, isFilterAllOffers } = offer;
  try {
    yield* call(putRequest, path(id, '/disable'));
    yield* put(disableOfferSuccess({ id, offerType, isFilterAllOffers }));
  } catch (error) {
    yield* put(disableOfferError({ error: failureOf(error), id, offerType }));
  }
}

export function* handleUpdateOfferSchedule({ payload }: ActionOf<typeof updateOfferSchedule>) {
  const { id, offerType, timer } = payload;
  try {
    // The hours are sent as a plain copy of timer. Spreading null or undefined gives {}, so an
    // absent timer doesn't throw here.
    yield* call(putRequest, path(id, ''), { ...timer });
    // The whole payload is passed on, so the new hours reach the store from the request and not
    // from the server's answer.
    yield* put(updateOfferScheduleSuccess(payload));
  } catch (error) {
    yield* put(updateOfferScheduleError({ error: failureOf(error), id, offerType }));
  }
}

export function* handleDeleteOffer({ payload }: ActionOf<typeof deleteOffer>) {
  const { id, offerType, cacheFlash } = payload;
  try {
    yield* call(putRequest, path(id, '/remove'));
    const text = translate('offer_deleted');
    // With cacheFlash the text goes to the flash cache through a plain call; otherwise it is put
    // into the store. Exactly one of the two happens, and before deleteOfferSuccess.
    if (cacheFlash) cacheFlashMessage({ type: 'success', text });
    else yield* put(addFlashMessage({ type: 'success', message: text }));
    yield* put(deleteOfferSuccess({ id, offerType }));
  } catch (error) {
    // Older messages are cleared first, so the failure doesn't stand beside them. The reader gets
    // a fixed text; what went wrong in detail travels only in deleteOfferError.
    yield* put(clearFlashMessages());
    yield* put(addFlashMessage({ type: 'danger', message: translate('offer_cant_delete') }));
    yield* put(deleteOfferError({ error: failureOf(error), id, offerType }));
  }
}
