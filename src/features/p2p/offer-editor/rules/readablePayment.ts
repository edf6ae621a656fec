/*
 * Derives the payment fields that the market shows from the method and details the owner chose. An
 * existing payment_info stays when it still agrees with them, otherwise it is rebuilt; the bank
 * and gift card texts are then read from whichever was taken.
 */
import { namesIn } from '../../offers/offer-price';
import type { OfferRecord, PaymentInfoEntry } from '../../offers/records';
import type { OfferFormValues } from '../records';

const named = (info: PaymentInfoEntry[], field: 'bank_name' | 'gift_card_type') =>
  info.flatMap(({ options = [] }) => options.flatMap(one => one[field] ?? []));

/** Whether what others read still names the method and its details: an offer can name more banks than one account has. */
function isStillRight({ payment_method, payment_details, payment_info = [] }: OfferFormValues) {
  const { bank_name, gift_card_type } = payment_details ?? {};
  // The methods must match in full and in order, while a bank or card only has to be among those
  // named: with account ACB, an entry for BIDV and ACB stays.
  return (
    payment_info.map(one => one.payment_method).join('|||') === payment_method &&
    (!bank_name || named(payment_info, 'bank_name').includes(bank_name)) &&
    namesIn(gift_card_type).every(card => named(payment_info, 'gift_card_type').includes(card))
  );
}

function infoOf({ payment_method, payment_details }: OfferFormValues): PaymentInfoEntry[] {
  const { bank_name, gift_card_type } = payment_details ?? {};
  // A bank name goes before gift cards; without either, the entry gets no options key.
  const options = bank_name ? [{ bank_name }] : namesIn(gift_card_type).map(card => ({ gift_card_type: card }));
  return namesIn(payment_method).map(method => ({
    payment_method: method,
    ...(options.length > 0 && { options }),
  }));
}

/** How an offer is paid, as others read it in the market. */
export function readablePayment(
  values: OfferFormValues,
): Pick<OfferRecord, 'payment_info' | 'bank_name' | 'gift_card_type' | 'payment_descriptions'> {
  const payment_info = isStillRight(values) ? (values.payment_info ?? []) : infoOf(values);
  const banks = named(payment_info, 'bank_name');
  return {
    payment_info,
    bank_name: banks[0],
    gift_card_type: named(payment_info, 'gift_card_type').join('|||') || undefined,
    payment_descriptions: banks.join(', '),
  };
}
