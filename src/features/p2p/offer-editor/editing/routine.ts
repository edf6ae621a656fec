import { call, put, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { failureOf, get, putOnce, segment } from '@/core/http';
import { handleAdsRatesUpdate } from '@/core/market';
import type { AdsRates } from '@/core/market/records';
import type { ActionOf, RootState } from '@/core/store';
import { noticeError } from '@/core/toast';
import { prepareOffer } from '../../offers/prepared-offer/actions';
import {
  createOfferV2,
  fetchOfferAdsRates,
  loadDefaultOfferPrice,
  loadOfferForEdit,
  loadOfferForEditError,
  loadOfferForEditSuccess,
  type SaveResult,
  saveOffer,
  saveOfferError,
  saveOfferSuccess,
  unloadOfferForEdit,
} from '../actions';
import type { OfferFormValues, SavedOffer } from '../records';
import { handleOfferAdsRates } from './adsRates';
import { assignOfferPrice } from './assignOfferPrice';
import { getDefaultOffer } from './defaultOffer';
import { showOffer, toConfirmation } from './leadOn';
import { offerEditSlice } from './slice';

export function* watchOfferEdit() {
  // Two offers may be opened one after the other: a late answer must not replace the one on the screen,
  // nor fill an editor that was closed.
  yield* takeLatest([loadOfferForEdit, unloadOfferForEdit], handleLoadOfferForEdit);
  yield* takeLatest(loadDefaultOfferPrice, handleLoadDefaultOfferPrice);
  yield* takeLeading(saveOffer, handleSaveOffer);
  yield* takeLeading(createOfferV2, handleCreateOfferV2);
  yield* takeLatest(fetchOfferAdsRates, handleFetchAdsRates);
}

function* handleLoadOfferForEdit({ payload }: ActionOf<typeof loadOfferForEdit | typeof unloadOfferForEdit>) {
  if (!payload) return;
  const { offerId, offerType } = payload;
  try {
    const offer = offerId
      ? yield* loadOwnOffer(offerId)
      : yield* atMarketPrice({ ...getDefaultOffer(), ...(offerType && { offer_type: offerType }) });
    yield* put(loadOfferForEditSuccess({ offer }));
  } catch (error) {
    yield* put(loadOfferForEditError({ error: failureOf(error) }));
  }
}

function* loadOwnOffer(id: number | string) {
  const offer = yield* call(get<OfferFormValues>, `/api/v1/my_offers/${segment(id)}/edit`);
  return { ...offer, known_total_amount: offer.total_amount };
}

function* handleLoadDefaultOfferPrice({ payload: { offerType, formOffer } }: ActionOf<typeof loadDefaultOfferPrice>) {
  const offer = formOffer ?? (yield* select(offerEditSlice.select)).offer;
  if (!offer) return;
  // A copy: what the store holds is on the screen, which would not notice the change.
  const priced = yield* atMarketPrice({ ...offer, ...(offerType && { offer_type: offerType }) });
  yield* put(loadOfferForEditSuccess({ offer: priced }));
}

const atMarketPrice = (offer: OfferFormValues) => select((state: RootState) => assignOfferPrice({ offer, state }));

function* handleSaveOffer({ payload: { offerId, offer, callback } }: ActionOf<typeof saveOffer>) {
  try {
    yield* save(offer, offerId, callback);
  } catch (thrown) {
    const error = failureOf(thrown);
    callback?.({ type: 'error', message: error.message });
    yield* put(saveOfferError({ error }));
  }
}

function* handleCreateOfferV2({ payload: { offerId, offer } }: ActionOf<typeof createOfferV2>) {
  try {
    yield* save(offer, offerId);
  } catch (thrown) {
    const error = failureOf(thrown);
    yield* call(noticeError, error.message);
    yield* put(saveOfferError({ error }));
  }
}

/** A new offer waits on the page that publishes it, until its owner has signed in. */
function* save(offer: OfferFormValues, offerId?: number | string, callback?: (result: SaveResult) => void) {
  if (offerId) yield* update(offer, offerId, callback);
  else yield* put(prepareOffer(offer));
  yield* put(saveOfferSuccess());
}

function* update(offer: OfferFormValues, offerId: number | string, callback?: (result: SaveResult) => void) {
  const path = `/api/${segment(offer.apiVersion ?? 'v1')}/my_offers/${segment(offerId)}`;
  const saved = yield* putOnce<SavedOffer>(path, offer);
  if (saved.is_action_confirmation) yield* put(toConfirmation(saved));
  else if (callback) callback({ type: 'success', data: saved });
  else yield* showOffer('updated', saved, offer.coin_currency);
}

export function* handleFetchAdsRates({ payload: country }: ActionOf<typeof fetchOfferAdsRates>) {
  try {
    const answer = yield* call(get<AdsRates>, '/api/v1/rates/ads');
    handleOfferAdsRates(answer, country);
    // News of the market come for the reader's own money only; an offer can be in another.
    handleAdsRatesUpdate(answer);
  } catch (error) {
    reportError(error); // the rates from before are good enough until the next time
  }
}
