/*
 * Parses the three amounts once, then checks them in two rounds: the total and the largest trade
 * against zero, and after that the smallest trade against the least allowed and the other two
 * against it. The result holds a text for each field at fault.
 */
import { invalidAmount, parseFloatAmount, subtract, toUpperCase } from '@/core/amounts';
import type { Amount } from '@/core/market/records';
import { translate } from '@/i18n';
import type { OfferFormValues } from '../records';
import type { OfferErrors } from './errors';
import { getMinTradeAmount, leastText } from './getMinTradeAmount';

const isLess = (one: Amount, other: Amount) => subtract(one, other) < 0;

/** In coins. The largest trade may exceed what is left to trade: that shrinks with every trade. */
export function validateAmounts(values: OfferFormValues): OfferErrors {
  const [total, min, max] = [values.total_amount, values.min_amount, values.max_amount].map(parseFloatAmount) as [
    number,
    number,
    number,
  ];
  const errors: OfferErrors = {};
  const missingOr = (value: Amount | null | undefined, text: string) =>
    translate(invalidAmount(value) ? 'input_required' : text);
  // The negated comparison is true for NaN as well, so an amount that can't be read as a number
  // doesn't slip through.
  if (!(total > 0)) errors.total_amount = missingOr(values.total_amount, 'offer_total_below_smallest');
  if (!(max > 0)) errors.max_amount = missingOr(values.max_amount, 'offer_largest_below_smallest');

  const least = getMinTradeAmount(values.coin_currency ?? '');
  // At most one branch runs, so a fault in the smallest trade hides the comparisons with it. With
  // an allowed smallest trade of 5, a largest of 3 and a total of 2, only the largest is marked;
  // the total's turn comes once the largest is at least 5.
  if (invalidAmount(values.min_amount)) errors.min_amount = translate('input_required');
  else if (!(min > 0) || isLess(min, least))
    errors.min_amount = translate('offers_explain_min_amount', {
      COIN: toUpperCase(values.coin_currency),
      amount: leastText(values.coin_currency ?? ''),
    });
  else if (max > 0 && isLess(max, min)) errors.max_amount = translate('offer_largest_below_smallest');
  else if (total > 0 && isLess(total, min)) errors.total_amount = translate('offer_total_below_smallest');
  return errors;
}
