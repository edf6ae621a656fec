import { getServerEnvFromStore } from '@/core/env';
import { namesIn } from '../../offers/offer-price';
import type { OfferRecord } from '../../offers/records';

const ofBank = ['bank_name', 'bank_account_number', 'bank_account_name'];

/** What somebody has to say so that money can reach them, by the server's names. */
export function fieldsOf({ payment_method, country_code }: OfferRecord): string[] {
  const country = country_code.toLowerCase();
  if (payment_method === 'local_bank') {
    return [...ofBank, ...(getServerEnvFromStore('additional_bank_fields', {})[country] ?? [])];
  }
  if (payment_method === 'pago_movil') return ['bank_name', 'document_id_number', 'phone_number'];
  if (payment_method === 'Gift Cards') return ['gift_card_type'];
  // An offer can name several services, which ask for the same. Who pays has to know which one it is.
  const services = namesIn(payment_method);
  const account = getServerEnvFromStore('payment_method_additional_fields', {})[services[0] ?? ''] ?? [];
  return services.length > 1 ? ['payment_method', ...account] : account;
}

/** Whether the buyer pays only to the banks that the offer names. Some countries let the seller be paid at any. */
export const hasFixedBankName = ({ country_code }: OfferRecord) =>
  !getServerEnvFromStore('country_cross_bank_selling', {})[country_code.toLowerCase()];

/** What a field can be filled with, where there is a list of it. */
export function choicesOf(field: string, offer: OfferRecord, banksOfCountry: string[]): string[] {
  if (field === 'gift_card_type') return namesIn(offer.gift_card_type);
  if (field === 'payment_method') return namesIn(offer.payment_method);
  if (field !== 'bank_name') return [];
  const ofOffer = (offer.payment_info ?? []).flatMap(({ options = [] }) => options.flatMap(one => one.bank_name ?? []));
  return hasFixedBankName(offer) ? ofOffer : [...new Set([...ofOffer, ...banksOfCountry])];
}
