import { TRANSLATIONS, translate } from './translate';

interface PaymentMethodName {
  method: string;
  currency?: string;
  giftCardType?: string;
  withoutCurrency?: boolean;
}

/**
 * The name that people read for a payment method. The methods we know have a text of their own; any other one comes
 * from the server with its name, such as "MoMo".
 */
export function pmTranslate({ method, currency, giftCardType, withoutCurrency }: PaymentMethodName): string {
  if (method === 'fiat_wallet') return translate('payment_method_fiat_wallet', { currency: currency ?? '' }).trim();
  if (method === 'Gift Cards') return giftCardType || translate('gift_card');
  const key = `payment_method_${method}`;
  const name = Object.hasOwn(TRANSLATIONS, key) ? translate(key) : translate(method, {}, TRANSLATIONS, true);
  return currency && !withoutCurrency ? `${name} (${currency.toUpperCase()})` : name;
}
