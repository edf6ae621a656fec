import type { OfferRecord } from '@/features/p2p/offers/records';
import type { First } from '../records';

/** Whether the offer that an address names is still there. Its owner sees it also while others don't. */
export const oneOffer: First = async visit => {
  const id = /^\/offers\/(\d+)-/.exec(visit.rest)?.[1];
  const reader = id && visit.country && !visit.isSignedIn ? await visit.reader() : undefined;
  if (!reader) return;
  const offer = await reader.ask<OfferRecord>(`/api/v1/offers/${id}`);
  if (!offer) return () => ({ status: 404, body: '' });
  return () => ({ params: { mode: offer.coin_currency, canonical: offer.canonical_name }, body: '' });
};
