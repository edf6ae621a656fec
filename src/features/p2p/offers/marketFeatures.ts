import { put } from 'typed-redux-saga';
import type { Feature } from '@/core/store';
import { quickTradeFeature } from './best-offers/feature';
import { coinListFeature } from './coin-list/feature';
import { showFirstOffers } from './landing/firstOffers';
import { initPriceReloader } from './offer-price/actions';
import { offerPriceFeature } from './offer-price/feature';
import { offersListFeature } from './offers-list/feature';

/** Put once for the life of the store; it never ends. */
function* keepRatesFresh() {
  yield* put(initPriceReloader());
}

/** What lists of offers need. The first page that most people see brings it, and nothing else. */
export const marketFeatures: Feature[] = [
  offerPriceFeature,
  offersListFeature,
  quickTradeFeature,
  coinListFeature,
  { routines: { keepRatesFresh, showFirstOffers } },
];
