import { getServerEnvFromStore } from '@/core/env';
import { accountFieldsOf } from '@/core/payment-accounts';
import { namesIn } from '../../offers/offer-price';
import type { OfferRecord } from '../../offers/records';

/** What somebody has to say so that money can reach them, or with what they pay, by the server's names. */
export function fieldsOf({ payment_method, country_code, offer_type }: OfferRecord): string[] {
  // An offer can name several services, which ask for the same. Who pays has to know which one it is.
  const services = namesIn(payment_method);
  if (services.length > 1 && offer_type === 'sell') return ['payment_method'];
  const account = accountFieldsOf(services[0] ?? '', country_code);
  return services.length > 1 ? ['payment_method', ...account] : account;
}

/** Whether the buyer pays only to the banks that the offer names. Some countries let the seller be paid at any. */
const hasFixedBankName = ({ country_code }: OfferRecord) =>
  !getServerEnvFromStore('country_cross_bank_selling', {})[country_code.toLowerCase()];

/** What a field can be filled with, where the offer says it; nothing where its country or the exchange does. */
export function choicesOf(field: string, offer: OfferRecord): string[] | undefined {
  const named: Record<string, string[]> = {
    payment_method: namesIn(offer.payment_method),
    gift_card_type: namesIn(offer.gift_card_type),
    bank_name: hasFixedBankName(offer) ? banksOf(offer) : [],
  };
  return named[field]?.length ? named[field] : undefined;
}

const banksOf = ({ payment_info = [] }: OfferRecord) =>
  payment_info.flatMap(({ options = [] }) => options.flatMap(one => one.bank_name ?? []));
