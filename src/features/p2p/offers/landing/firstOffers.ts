import { put } from 'typed-redux-saga';
import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '@/core/env/globals';
import { askEarly } from '@/core/http';
import { loadOffers } from '../offers-list/actions';
import { OFFERS_PATH, queryOf } from '../offers-list/request';
import type { OffersRequest } from '../records';

let first: OffersRequest | undefined;

/**
 * Asks for the offers that nearly everybody sees first, while the code that shows them is still on its way. `mode` is
 * what the address says: other areas, such as the forum, wait for no offers. Resolves when they are there, or failed.
 */
export function askForFirstOffers(mode = '') {
  if (!COIN_CURRENCY_CONFIG.p2p_coins?.includes(mode)) return undefined;
  first = {
    offerScope: 'public',
    offerType: 'sell',
    coin: mode,
    countryCode: SERVER_ENV.current_country,
    paymentMethods: ['all'],
    giftCardType: [],
    page: 1,
  };
  return askEarly(OFFERS_PATH, queryOf(first));
}

/** Puts them into their list before the page is drawn, so that it begins with them. */
export function* showFirstOffers() {
  if (first) yield* put(loadOffers(first));
}
