/** How much an amount moves the price: hardly, noticeably, or so much that somebody has to agree. */
export function priceImpactBand(priceImpact = Number.NaN) {
  if (priceImpact < 0.01) return 'low';
  return priceImpact < 0.1 ? 'raised' : 'high';
}
