/*
 * Chooses the name under which a payment method is shown, as plain text or as a bold line. Gift
 * cards go by their type and two other methods by their own translated name; for the rest a bank's
 * name goes before that of the method.
 */
import { displayCurrency } from '@/core/amounts/currencies';
import { pmTranslate } from '@/i18n/pmTranslate';
import { PlainText } from '../classic/PlainText';

export interface PaymentNameProps {
  paymentMethod?: string;
  bankName?: string;
  currency?: string;
  giftCardType?: string;
}

export function paymentNameOf({ paymentMethod: method = '', bankName, currency, giftCardType }: PaymentNameProps) {
  if (method === 'Gift Cards') return giftCardType ?? '';
  if (method === 'pago_movil') return pmTranslate({ method });
  if (method === 'fiat_wallet') return pmTranslate({ method, currency: displayCurrency(currency) });
  // With `||` an empty bank name counts as none, too.
  return bankName || pmTranslate({ method, currency });
}

/** How somebody pays or is paid, by the name that people know. */
export const PaymentName = (props: PaymentNameProps) => (
  <PlainText bold size={16}>
    {paymentNameOf(props)}
  </PlainText>
);
