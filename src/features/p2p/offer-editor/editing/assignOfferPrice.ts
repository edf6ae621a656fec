import { add, divide, subtract } from '@/core/amounts';
import { selectAdsRate, selectExchangeRate } from '@/core/market';
import type { RootState } from '@/core/store';
import { tradingFeeOf } from '../../offers/offer-price';
import type { OfferFormValues } from '../records';
import { offerEditSlice } from './slice';

/** Puts the market's price into an offer: who takes it pays or gets what the market asks or pays now. */
export function assignOfferPrice({ offer, state }: { offer: OfferFormValues; state: RootState }): OfferFormValues {
  const rate = selectExchangeRate(offer.reference_exchange ?? '');
  if (offerEditSlice.select(state).wantedPrice || !rate) return offer;

  const buys = offer.offer_type === 'buy';
  const adsRate = selectAdsRate(offer.country_code, offer.coin_currency, buys ? 'bid' : 'ask');
  const fee = tradingFeeOf(offer.coin_currency);
  const ownPrice = divide(adsRate ?? Number.NaN, buys ? subtract(1, fee) : add(1, fee));
  if (ownPrice) offer.price = divide(ownPrice, rate); // neither 0 nor NaN
  return offer;
}
