import type { OfferRecord } from '@/p2p/offers/records';

const chosenOf = (names?: string | null, choice?: string) => {
  const all = names?.split('|||') ?? [];
  return choice && all.includes(choice) ? choice : all[0];
};

/** An offer can name several services or kinds of gift cards. A trade is paid by one of them: the seller's choice. */
export const wayToPay = (offer: OfferRecord, bySeller: Record<string, string | undefined>) => ({
  payment_method: chosenOf(offer.payment_method, bySeller.payment_method) ?? '',
  gift_card_type: chosenOf(offer.gift_card_type, bySeller.gift_card_type),
});
