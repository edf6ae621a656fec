import { divide, toUpperCase } from '@/core/amounts';
import { SERVER_ENV } from '@/core/env/globals';
import { currentPricePerCoin } from '../offer-price';
import type { OfferRecord } from '../records';

/** Prices in two currencies that differ by less are the same: the rest comes from the rate between them. */
const TRACE = 1e-6;

const inDollars = (offer: OfferRecord) =>
  divide(currentPricePerCoin(offer), SERVER_ENV.currency_rates?.[toUpperCase(offer.currency)] ?? Number.NaN);

/** The best offers come first. Of those that cost the same, the reader takes one in their own money. */
export function bestForReader([first, ...others]: OfferRecord[]) {
  const own = toUpperCase(SERVER_ENV.current_currency);
  if (!first || toUpperCase(first.currency) === own) return first;
  const price = inDollars(first);
  const isSame = (offer: OfferRecord) => Math.abs(divide(inDollars(offer), price) - 1) < TRACE;
  return others.find(offer => toUpperCase(offer.currency) === own && isSame(offer)) ?? first;
}
