import { getServerEnvFromStore } from '@/core/env';
import type { OfferRecord } from '../records';

const named = (names: (string | undefined)[]) => names.filter(name => name !== undefined);

/** The names in a field that can hold several payment methods or kinds of gift cards. */
export const namesIn = (joined?: string | null) => (joined ? joined.split('|||') : []);

/** Whoever pays to a linked account makes a transfer like any other. */
export const asPaid = (method: string) => (method === 'p2p_banking' ? 'local_bank' : method);

/** How an offer can be paid, in names that people know: its banks, its kinds of gift cards, or its services. */
export function getPaymentMethodsV2(
  offer: Pick<OfferRecord, 'payment_method' | 'payment_info' | 'gift_card_type' | 'bank_name'>,
): string[] {
  const { payment_method, payment_info } = offer;
  const options = payment_info?.[0]?.options;
  if (payment_method === 'Gift Cards') {
    return options ? named(options.map(one => one.gift_card_type)) : namesIn(offer.gift_card_type);
  }
  if (asPaid(payment_method) === 'local_bank') {
    return named(options ? options.map(one => one.bank_name) : [offer.bank_name]);
  }
  const first = payment_info?.[0]?.payment_method;
  const known = getServerEnvFromStore('offer_payment_methods', []).find(({ name }) => name === first);
  if (payment_info && known?.group === 'payment_service') return payment_info.map(one => one.payment_method);
  return namesIn(payment_method);
}
