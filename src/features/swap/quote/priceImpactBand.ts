import { PRICE_IMPACT_TOO_HIGH_LIMIT } from './rules/constants';

/** How much an amount moves the price: hardly, noticeably, or so much that somebody has to agree. */
export function priceImpactBand(priceImpact = Number.NaN) {
  if (priceImpact < 0.01) return 'low';
  return priceImpact < PRICE_IMPACT_TOO_HIGH_LIMIT ? 'raised' : 'high';
}
