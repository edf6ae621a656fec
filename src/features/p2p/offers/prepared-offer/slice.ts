import { defineSlice, throttleTimeFast } from '@/core/store';
import type { OfferFormValues } from '../../offer-editor/records';
import { cleanupPreparedOffer, setPreparedOffer } from './actions';

interface OfferPreparatorState {
  pendingOffer: OfferFormValues | null;
  /** Until when it is kept, in ms since the epoch. */
  TTL: number | null;
  /** Who wrote it; unknown of somebody who has not signed in yet. */
  ownerId?: number;
}

const initial: OfferPreparatorState = { pendingOffer: null, TTL: null };

/** The offer that is about to be published. The link in a login mail opens the app anew: the device keeps it till then. */
export const offerPreparatorSlice = defineSlice({
  key: 'offerPreparator',
  initial,
  on: on => {
    on(setPreparedOffer, (_, { offer, TTL, ownerId }) => ({ pendingOffer: offer, TTL, ownerId }));
    on(cleanupPreparedOffer, () => initial);
  },
  resetAtLogout: true,
  persist: { throttle: throttleTimeFast, read: saved => ((saved.TTL ?? 0) < Date.now() ? {} : saved) },
});
