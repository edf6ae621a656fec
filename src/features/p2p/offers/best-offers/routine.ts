/*
 * Fetches the best offers for an amount and puts the outcome into the quick trade slice. Each
 * findTargetOffers action starts a request of its own, reloadMarket repeats the current search
 * through that same action, and clearOffers ends in the caller's callback, if there is one.
 * Requests may overlap, so findingCount in the slice decides whose answer still counts.
 */
import { call, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { ApiError, failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { reloadMarket } from '../offers-list/actions';
import type { OfferRecord } from '../records';
import {
  clearOffers,
  doneFindOffers,
  findOffersError,
  findOffersSuccess,
  findTargetOffers,
  setQuickTradeFailed,
} from './actions';
import { selectQuickTrade } from './slice';

/** The values of a record, in the order of its keys. */
export const objToArray = <Value>(map: Record<string, Value>) => Object.values(map);

export function* watchQuickTrade() {
  yield* takeEvery(findTargetOffers, fetchBestOffers);
  yield* takeLatest(clearOffers, afterClearing);
  yield* takeEvery(reloadMarket, lookAgain);
}

/** What was found for an amount is a part of the market, too. */
function* lookAgain() {
  const { criteria } = yield* select(selectQuickTrade);
  if (criteria) yield* put(findTargetOffers(criteria));
}

export function* fetchBestOffers({ payload: criteria }: ActionOf<typeof findTargetOffers>) {
  // The reducer has counted this search before the saga runs, so this is the search's own number.
  // If it is 1 here and 2 after the request, a newer search or a clearing came in between and the
  // answer is dropped.
  const { findingCount } = yield* select(selectQuickTrade);
  const query = {
    offer_type: criteria.offerType,
    coin_currency: criteria.coinCurrency,
    amount: criteria.amount,
    currency: criteria.currency,
    country_code: criteria.countryCode,
    payment_methods: criteria.paymentMethods,
    gift_card_types: criteria.giftCardTypes,
    offline: criteria.offline,
  };
  let found: OfferRecord[] | ApiError;
  try {
    ({ offers: found } = yield* call(get<{ offers: OfferRecord[] }>, '/api/v1/offers/best', query));
  } catch (thrown) {
    const error = failureOf(thrown);
    found = error;
  }
  // By now another amount is looked for, or none.
  if (findingCount !== (yield* select(selectQuickTrade)).findingCount) return;

  yield* put(found instanceof ApiError ? findOffersError(found.message) : findOffersSuccess(found));
  // An empty list counts as failed too, although it is stored as a success without an error text.
  yield* put(setQuickTradeFailed(found instanceof ApiError || found.length === 0));
  yield* put(doneFindOffers());
}

/** The offers are forgotten already. */
function* afterClearing({ payload }: ActionOf<typeof clearOffers>) {
  if (payload?.successCallback) yield* call(payload.successCallback);
}
