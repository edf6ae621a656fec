import { action } from '@/core/store/action';
import type { OfferFormValues } from '../../offer-editor/records';

const type = (name: string) => `vantorix/OfferPreparator/${name}`;

/** Somebody wrote a new offer: keeps it and leads to the page that publishes it. */
export const prepareOffer = action<OfferFormValues>(type('PREPARE_OFFER'));
export const setPreparedOffer = action<{ offer: OfferFormValues; TTL: number; ownerId?: number }>(
  type('SET_PREPARED_OFFER'),
);
export const cleanupPreparedOffer = action(type('CLEANUP_PREPARED_OFFER'));
