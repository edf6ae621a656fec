import { divide, multiply, subtract } from '@/core/amounts';
import type { Amount } from '@/core/market/records';
import type { OfferFormValues } from '../records';

/**
 * How far, in whole per cent, a price lies above the market's (or, below 0, under it). A digit too many or too few shows
 * here, whoever would gain by it. Nothing while the market's price is unknown.
 */
export function distanceToMarket(offer: OfferFormValues, price: number, rates: { bid?: Amount; ask?: Amount }) {
  const market = offer.offer_type === 'buy' ? rates.bid : rates.ask;
  if (!market || !(price > 0)) return undefined;
  return Math.round(multiply(subtract(divide(price, market), 1), 100));
}
