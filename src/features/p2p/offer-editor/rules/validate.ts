/*
 * Gathers the faults of prices, amounts, payment details and terms in one record keyed by field.
 * An empty record means that no fault was found.
 */
import { validatePaymentDetails } from '@/core/payment-accounts';
import { translate } from '@/i18n';
import type { OfferFormValues } from '../records';
import type { OfferErrors } from './errors';
import { validateAmounts } from './validateAmounts';
import { validatePrices } from './validatePrices';

/** Everything that is wrong with an offer while it is written. Some payment methods cannot do without terms. */
export function validate(
  values: OfferFormValues,
  termsRequiredByPaymentMethod: Record<string, boolean> = {},
): OfferErrors {
  const errors = { ...validatePrices(values), ...validateAmounts(values) };
  const details = validatePaymentDetails({
    side: values.offer_type,
    countryCode: values.country_code ?? '',
    paymentMethod: values.payment_method ?? '',
    values: values.payment_details,
  });
  // The check of the details gives a record of its own. An empty one is left out, so the key
  // payment_details stands for a fault.
  if (Object.keys(details).length > 0) errors.payment_details = details;
  // Terms of blanks alone count as missing. A method that the map does not name needs none.
  if (!values.terms_of_trade?.trim() && termsRequiredByPaymentMethod[String(values.payment_method)])
    errors.terms_of_trade = translate('terms_of_trade_invalid');
  return errors;
}
