import { sendEventLog } from '@/core/analytics';
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import { isBuilt } from '@/navigation';
import type { BestOffersCriteria } from '../best-offers/records';
import type { OfferRecord } from '../records';

/** Opens an offer, with the amount that it was found for; absent while nobody can trade here. */
export function useOpenOffer(sought?: BestOffersCriteria) {
  const stateGo = useStateGo();
  const blacklisted = useCurrentUser()?.is_in_blacklist;
  if (blacklisted || !isBuilt('root.offerDetails')) return undefined;
  return ({ id, canonical_name: canonical }: OfferRecord) => {
    sendEventLog('p2p_taker_select_offer', { offer_id: id });
    const query = sought && { amount: sought.amount, currency: sought.currency };
    stateGo({ type: 'root.offerDetails', payload: { id, canonical }, query });
  };
}
