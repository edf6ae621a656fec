/*
 * Loads the user's sell and buy offers from one address, told apart by offer_type. Each side has
 * its own actions, so one list can fail while the other one arrives.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import type { OfferRecord, OfferType } from '@/features/p2p/offers/records';
import {
  loadUserBuyOffers,
  loadUserBuyOffersError,
  loadUserBuyOffersSuccess,
  loadUserSellOffers,
  loadUserSellOffersError,
  loadUserSellOffersSuccess,
} from './actions';

/** What owners do with their offers is carried out for all lists in one place. */
export function* watchUserOfferList() {
  yield* takeEvery(loadUserSellOffers, handleLoadUserSellOffers);
  yield* takeEvery(loadUserBuyOffers, handleLoadUserBuyOffers);
}

/**
 * Builds the handler for one side. The types of the sell actions stand for both sides, so the buy
 * actions must keep the same payloads.
 */
const loadOffers = (
  offer_type: OfferType,
  succeeded: typeof loadUserSellOffersSuccess,
  failed: typeof loadUserSellOffersError,
) =>
  function* load({ payload }: ActionOf<typeof loadUserSellOffers>) {
    const { coinCurrency: coin_currency } = payload;
    try {
      const query = { coin_currency, offer_type };
      yield* put(succeeded({ offers: yield* call(get<OfferRecord[]>, '/api/v1/my_offers/fiat_summary', query) }));
    } catch (error) {
      yield* put(failed(failureOf(error)));
    }
  };
/**
 * Assigned after the watcher that names them, which works because its body reads them once it
 * runs, not when the module loads.
 */
const handleLoadUserSellOffers = loadOffers('sell', loadUserSellOffersSuccess, loadUserSellOffersError);
const handleLoadUserBuyOffers = loadOffers('buy', loadUserBuyOffersSuccess, loadUserBuyOffersError);
