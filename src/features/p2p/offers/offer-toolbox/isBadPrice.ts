import { isFiatToken, parseFloatAmount } from '@/core/amounts';
import { selectExchangeRate } from '@/core/market';
import type { Amount } from '@/core/market/records';
import { OfferPriceCalculator } from '../offer-price/OfferPriceCalculator';
import type { PricedOffer } from '../offer-price/offerPrice';

/** The owner would do better at the market: they pay more than it asks, or take less than it pays. */
export function isBadPrice(offer: PricedOffer, bidRate?: Amount | null, askRate?: Amount | null) {
  if (isFiatToken(offer.coin_currency)) return false;
  const price = new OfferPriceCalculator(offer, selectExchangeRate(offer.reference_exchange ?? '')).pricePerCoin;
  const [bid, ask] = [parseFloatAmount(bidRate), parseFloatAmount(askRate)];
  if (offer.offer_type === 'buy') return ask > 0 && price > ask;
  return offer.offer_type === 'sell' && bid > 0 && price < bid;
}
