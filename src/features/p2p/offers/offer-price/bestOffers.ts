import { parseFloatAmount } from '@/core/amounts';
import { selectExchangeRate } from '@/core/market';
import type { Amount } from '@/core/market/records';
import type { OfferRecord } from '../records';
import { OfferPriceCalculator } from './OfferPriceCalculator';

type OffersById = Record<string, OfferRecord>;
/** In the order of a loaded list: the best offer comes first. */
type OfferIds = (string | number)[];

/** What one coin costs or brings now whoever takes the offer. */
export const currentPricePerCoin = (offer: OfferRecord) =>
  new OfferPriceCalculator(offer, selectExchangeRate(offer.reference_exchange)).pricePerCoin;

/** The same when a tax is withheld from who sells. */
export const currentPriceAfterTax = (offer: OfferRecord) =>
  new OfferPriceCalculator(offer, selectExchangeRate(offer.reference_exchange)).pricePerCoinWithTax;

/** Somebody looked for an amount, and nobody offers it. */
export const noOfferFound = (amount: Amount | null | undefined, offersIds: OfferIds) =>
  parseFloatAmount(amount) > 0 && offersIds.length === 0;

/** No number when there is no offer. */
export function bestOfferPricePerCoin(offers: OffersById, offersIds: OfferIds) {
  const best = offers[String(offersIds[0])];
  return best ? currentPricePerCoin(best) : Number.NaN;
}

/** The best offer that is paid from the user's own money here, at once. */
export function bestOfferForInstantTrade(offers: OffersById = {}, offersIds: OfferIds = []) {
  const ranked = offersIds.map(id => offers[String(id)]);
  const bestOffer = ranked.find(offer => offer?.payment_method === 'fiat_wallet') ?? null;
  return { bestOffer, bestPrice: bestOffer && currentPricePerCoin(bestOffer) };
}
