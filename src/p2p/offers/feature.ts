import { put } from 'typed-redux-saga';
import type { Feature } from '@/core/store';
import { coinListFeature } from './coin-list';
import { offerDetailsFeature } from './offer-details';
import { offerPriceFeature } from './offer-price';
import { initPriceReloader } from './offer-price/actions';
import { offersListFeature } from './offers-list';
import { quickTradeFeature } from './quick-trade';

/** Put once for the life of the store; it never ends. */
function* keepRatesFresh() {
  yield* put(initPriceReloader());
}

/** What every page with offers brings: the phone app has it from the start. */
export const offersFeatures: Feature[] = [
  offerPriceFeature,
  offersListFeature,
  offerDetailsFeature,
  quickTradeFeature,
  coinListFeature,
  { routines: { keepRatesFresh } },
];
