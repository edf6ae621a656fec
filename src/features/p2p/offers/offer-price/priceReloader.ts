import { call, delay, put, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { get } from '@/core/http';
import { handleExchangeRateUpdate, selectExchangeRate } from '@/core/market';
import type { ExchangeRates } from '@/core/market/records';
import { updateOffer } from '../offer-details/actions';
import type { OfferRecord } from '../records';
import { addOffer, initPriceReloader, reloadOfferPrices } from './actions';
import { OfferPriceCalculator } from './OfferPriceCalculator';

const RELOAD_EVERY = 60000;

export function* watchPriceReloader() {
  yield* takeEvery(addOffer, ({ payload }) => recalculateOfferPrices(payload));
  yield* takeEvery(reloadOfferPrices, onReloadOfferPrices);
  yield* takeEvery(initPriceReloader, reloadForever);
}

/** Gives the offer page its offer anew, with the prices of this moment. */
export function* recalculateOfferPrices(offer: OfferRecord) {
  const { pricePerCoin, pricePerCoinBeforeFee } = new OfferPriceCalculator(
    offer,
    selectExchangeRate(offer.reference_exchange),
  );
  yield* put(updateOffer({ ...offer, price_per_coin: pricePerCoin, price_per_coin_before_fee: pricePerCoinBeforeFee }));
}

/** Beside the live channel, which a bad line may have cut without anybody noticing. */
export function* onReloadOfferPrices() {
  try {
    handleExchangeRateUpdate(yield* call(get<{ exchange_rates: ExchangeRates }>, '/api/v1/rates/exchange'));
  } catch (error) {
    reportError(error); // prices stay as they were
  }
}

function* reloadForever() {
  for (;;) {
    yield* delay(RELOAD_EVERY);
    yield* put(reloadOfferPrices());
  }
}
