import { selectCurrentUser } from '@/core/session';
import type { RootState } from '@/core/store';
import type { OfferFormValues } from '../../offer-editor/records';
import { offerPreparatorSlice } from '../prepared-offer';

/** The new offer that waits until its owner has signed in and confirmed it; nothing once it waited too long. */
export function selectPreparedOffer(state: RootState): OfferFormValues | null {
  const { pendingOffer, TTL, ownerId } = offerPreparatorSlice.select(state);
  // It names the account at which its writer is paid.
  const isOfOther = ownerId !== undefined && ownerId !== selectCurrentUser(state)?.id;
  return isOfOther || (TTL && TTL < Date.now()) ? null : pendingOffer;
}
