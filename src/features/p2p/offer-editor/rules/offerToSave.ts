import { normalizeAmountString } from '@/core/amounts';
import { detailsOf, plainAccountNumber } from '@/core/payment-accounts';
import type { OfferFormValues } from '../records';
import { readablePayment } from './readablePayment';

/**
 * An offer as it is saved, or shown before: what was typed, to the last digit, and nothing of a choice that was taken
 * back.
 */
export function offerToSave(values: OfferFormValues): OfferFormValues {
  const payment_details = detailsToSave(values);
  return {
    ...values,
    ...priceToSave(values),
    total_amount: normalizeAmountString(values.total_amount),
    min_amount: normalizeAmountString(values.min_amount),
    max_amount: normalizeAmountString(values.max_amount),
    payment_details,
    ...readablePayment({ ...values, payment_details }),
  };
}

function priceToSave(values: OfferFormValues): Partial<OfferFormValues> {
  const { coin_price_type, fixed_coin_price, offer_type, price, margin, max_coin_price, min_coin_price } = values;
  if (coin_price_type === 'fixed')
    return {
      fixed_coin_price: normalizeAmountString(fixed_coin_price),
      price: null,
      margin: null,
      max_coin_price: null,
      min_coin_price: null,
    };
  const typedOrNone = (typed: typeof price) => normalizeAmountString(typed) || null;
  return {
    fixed_coin_price: '',
    price: typedOrNone(price),
    margin: typedOrNone(price) ? null : typedOrNone(margin),
    max_coin_price: offer_type === 'buy' ? typedOrNone(max_coin_price) : null,
    min_coin_price: offer_type === 'sell' ? typedOrNone(min_coin_price) : null,
  };
}

/** Details of a method that was chosen before are nobody's business. */
function detailsToSave(values: OfferFormValues) {
  const { payment_method = '', country_code = '', offer_type, payment_details = {} } = values;
  const asked = detailsOf(payment_method, country_code, offer_type);
  // Beside a picture stands its small copy.
  const isAsked = (field: string) => asked.includes(field.replace(/_thumb_url$/, '_url'));
  const kept = Object.entries(payment_details).filter(([field, value]) => isAsked(field) && value);
  return Object.fromEntries(
    kept.map(([field, value]) => [field, field === 'bank_account_number' ? plainAccountNumber(value) : value.trim()]),
  );
}
