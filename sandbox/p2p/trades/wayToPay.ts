import type { OfferRecord } from '@/features/p2p/offers/records';

const chosenOf = (names?: string | null, choice?: string) => {
  const all = names?.split('|||') ?? [];
  return choice && all.includes(choice) ? choice : all[0];
};

/** An offer can name several services or kinds of gift cards. A trade is paid by one of them: the taker's choice. */
export function wayToPay(offer: OfferRecord, chosen: Record<string, string | undefined>) {
  const payment_method = chosenOf(offer.payment_method, chosen.payment_method) ?? '';
  const isCard = payment_method === 'Gift Cards';
  return { payment_method, gift_card_type: isCard ? chosenOf(offer.gift_card_type, chosen.gift_card_type) : undefined };
}
