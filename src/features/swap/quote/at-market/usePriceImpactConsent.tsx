import { useState } from 'react';
import { BadPriceConsent } from '../form/confirm/BadPriceConsent';
import { PriceImpactV2 } from '../form/explain/PriceImpactV2';
import { priceImpactBand } from '../priceImpactBand';

/**
 * Says how far an amount moves its own price, once that is to be noticed. Where it costs somebody a lot, nothing is
 * confirmed before they agreed. It draws the same wherever something is swapped.
 */
export function usePriceImpactConsent(priceImpact: number | null | undefined) {
  const [isGiven, setGiven] = useState(false);
  const band = priceImpactBand(priceImpact ?? 0);
  return {
    isMissing: band === 'high' && !isGiven,
    /** Another look at another price begins anew. */
    withdraw: () => setGiven(false),
    impact: priceImpact && band !== 'low' ? <PriceImpactV2 priceImpact={priceImpact} /> : null,
    consent: band === 'high' && <BadPriceConsent isGiven={isGiven} onChange={setGiven} />,
  };
}
