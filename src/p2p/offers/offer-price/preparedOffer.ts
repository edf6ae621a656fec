import type { RootState } from '@/core/store';
import type { OfferFormValues } from '@/p2p/offer-editor/records';

interface OfferPreparator {
  pendingOffer?: OfferFormValues | null;
  /** Until when it is kept, in ms since the epoch. */
  TTL?: number | null;
}

/** The new offer that waits until its owner has signed in and confirmed it; nothing once it waited too long. */
export function selectPreparedOffer(state: RootState): OfferFormValues | null {
  const { pendingOffer = null, TTL } = (state.offerPreparator as OfferPreparator | undefined) ?? {};
  return TTL && TTL < Date.now() ? null : pendingOffer;
}
