/*
 * Sends a prepared offer to the server and decides where its owner goes next. There are four ways
 * out: the page for cross-country requests, a confirmation page, the page of the published offer,
 * or back to the form after a failure. The prepared offer in the store is the shared state: it
 * supplies the request's key, and it is cleared only after the server has answered.
 */
import { put, select, takeLeading } from 'typed-redux-saga';
import { gtmTracker } from '@/core/analytics';
import { cacheFlashMessage } from '@/core/flash';
import { failureOf, postOnce, segment } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { selectCurrentUser } from '@/core/session';
import type { ActionOf } from '@/core/store';
import { allowCreating } from '../../offers/cross-country';
import { offerPreparatorSlice } from '../../offers/prepared-offer';
import { cleanupPreparedOffer } from '../../offers/prepared-offer/actions';
import { unloadOfferForEdit } from '../actions';
import { showOffer, toConfirmation } from '../editing';
import type { OfferFormValues, SavedOffer } from '../records';
import { createOffer } from './actions';

export function* watchOffersCreateProceed() {
  // While one offer is being published, further `createOffer` actions are dropped, not queued.
  yield* takeLeading(createOffer, onCreateOffer);
}

export function* onCreateOffer({ payload: offer }: ActionOf<typeof createOffer>) {
  const user = yield* select(selectCurrentUser);
  // This comes before the request, so an offer that is not allowed here is not sent, and what was
  // prepared stays in the store.
  if (!allowCreating('offer', offer.offer_type, user, offer.country_code ?? '')) {
    yield* put(stateGo({ type: 'root.createCrossCountryTradeRequest', payload: { redirect: true } }));
    return;
  }
  // The order matters: if `publish` throws, neither cleanup below has run, and the form can still
  // be filled from the prepared offer.
  try {
    const saved = yield* publish(offer);
    yield* put(unloadOfferForEdit()); // the next one begins anew
    yield* put(cleanupPreparedOffer());
    if (saved.is_action_confirmation) {
      yield* put(toConfirmation(saved));
      return;
    }
    // Not reached by an offer that still waits for confirmation, so such an offer is not counted
    // as created.
    gtmTracker.addEvent('createOffer', { category: 'offer' });
    yield* showOffer('created', saved, offer.coin_currency);
  } catch (error) {
    cacheFlashMessage({ type: 'danger', text: failureOf(error, 'other_something_went_wrong').message });
    // The form finds what was written in the prepared offer.
    const { coin_currency: mode, offer_type: type } = offer;
    yield* put(stateGo({ type: 'root.offerCreate', payload: { mode, type, redirect: true } }));
  }
}

/** The page may be loaded anew before the answer is there: the offer keeps its key, and is published once all the same. */
function* publish(offer: OfferFormValues) {
  // The key is derived from the prepared offer and not made anew per call: a `TTL` of 1700 gives
  // `offer-1700` before and after a reload. Without a `TTL`, `postOnce` gets no key from here.
  const { TTL } = yield* select(offerPreparatorSlice.select);
  const path = `/api/${segment(offer.apiVersion ?? 'v1')}/my_offers`;
  return yield* postOnce<SavedOffer>(path, offer, TTL ? `offer-${TTL}` : undefined);
}
