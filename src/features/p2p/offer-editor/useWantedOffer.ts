import { getCurrentCoin, hasP2pMarket } from '@/core/amounts';
import { useLocationQuery, useLocationStateParams } from '@/navigation';
import type { OfferType } from '../offers/records';

/** What the new offer is to be about, as its address says it. */
export function useWantedOffer() {
  const { mode, type, doNotPrefillPendingOffer } = useLocationStateParams();
  const { type: askedType } = useLocationQuery();
  const side: OfferType = (type ?? askedType) === 'buy' ? 'buy' : 'sell';
  return {
    coin: typeof mode === 'string' && hasP2pMarket(mode) ? mode : getCurrentCoin(),
    type: side,
    /** Somebody asks for a new offer, whatever they wrote before. */
    beginsAnew: Boolean(doNotPrefillPendingOffer),
  };
}
