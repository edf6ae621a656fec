import { getServerEnvFromStore } from '@/core/env';

/** What names an account, by the way in which it is paid to. The exchange's settings say it of all other ways. */
const KNOWN: Record<string, string[]> = {
  local_bank: ['bank_name', 'bank_account_number', 'bank_account_name'],
  p2p_banking: ['p2p_banking_client_id'], // its bank says the rest
  pago_movil: ['bank_name', 'document_id_number', 'phone_number'],
  Alipay: ['alipay_email', 'alipay_qr_url'],
  WeChat: ['wechat_qr_url'],
  'Gift Cards': ['gift_card_type'],
  fiat_wallet: [],
};

/**
 * Everything that somebody has to say so that money can reach them, by the servers' names. An offer can join several
 * services: it takes what any of them asks for.
 */
export const accountFieldsOf = (paymentMethod: string, countryCode: string): string[] => [
  ...new Set(paymentMethod.split('|||').flatMap(one => fieldsOfOne(one, countryCode))),
];

/** Withdrawals have a name of their own for it. */
const alsoKnownAs: Record<string, string> = { bank_transfer: 'local_bank' };

function fieldsOfOne(named: string, countryCode: string): string[] {
  const paymentMethod = alsoKnownAs[named] ?? named;
  const fields =
    KNOWN[paymentMethod] ?? getServerEnvFromStore('payment_method_additional_fields', {})[paymentMethod] ?? [];
  if (paymentMethod !== 'local_bank') return fields;
  return [...fields, ...(getServerEnvFromStore('additional_bank_fields', {})[countryCode.toLowerCase()] ?? [])];
}
