import { put } from 'typed-redux-saga';
import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '@/core/env/globals';
import { waitForTimeOut } from '@/core/env/timers';
import { askEarly } from '@/core/http';
import { isMarketDrawn } from '@/platform/splash';
import { loadOffers } from '../offers-list/actions';
import { OFFERS_PATH, queryOf } from '../offers-list/request';
import type { OffersRequest } from '../records';

let first: OffersRequest | undefined;
let arriving: Promise<void> | undefined;
/** Who waits longer with nothing to read sees the rest of the page first. */
const LONGEST_WAIT = 1000;

/**
 * Asks for the offers that nearly everybody sees first, while the code that shows them is still on its way. `mode` is
 * what the address says, and may be no coin.
 */
export function askForFirstOffers(mode = '') {
  const isCoin = COIN_CURRENCY_CONFIG.p2p_coins?.includes(mode);
  first = {
    offerScope: 'public',
    offerType: 'sell',
    coin: isCoin ? mode : SERVER_ENV.coin_currency,
    countryCode: SERVER_ENV.current_country,
    paymentMethods: ['all'],
    giftCardType: [],
    page: 1,
  };
  arriving = askEarly(OFFERS_PATH, queryOf(first));
}

/** Puts them into their list before the page is drawn, so that it begins with them. */
export function* showFirstOffers() {
  if (first) yield* put(loadOffers(first));
}

/** A page that is drawn when they are there begins with them, in the place where the server had drawn them. */
export const firstOffersArrived = () =>
  isMarketDrawn() ? arriving : arriving && Promise.race([arriving, waitForTimeOut(LONGEST_WAIT)]);
