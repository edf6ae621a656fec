import { getServerEnvFromStore } from '@/core/env';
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
  // An offer can name several services; they ask for the same.
  const method = payment_method.split('|||')[0] ?? '';
  return getServerEnvFromStore('payment_method_additional_fields', {})[method] ?? [];
}

/** What a field can be filled with, where the offer leaves a choice. */
export function choicesOf(field: string, { payment_info = [], gift_card_type }: OfferRecord): string[] {
  if (field === 'gift_card_type') return gift_card_type?.split('|||') ?? [];
  if (field !== 'bank_name') return [];
  return payment_info.flatMap(({ options = [] }) => options.flatMap(one => one.bank_name ?? []));
}
