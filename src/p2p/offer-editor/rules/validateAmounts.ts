/*
 * Checks the three amounts of an offer and returns a message under the name of each field at
 * fault, or an empty object when all is well. Missing amounts are found first; comparisons follow
 * only between amounts that are there.
 */
import { parseFloatAmount, subtract, toUpperCase } from '@/core/amounts';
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
  // Put this way round, the test also catches NaN, which `total <= 0` would let pass.
  if (!(total > 0)) errors.total_amount = translate('input_required');
  if (!(max > 0)) errors.max_amount = translate('input_required');

  const least = getMinTradeAmount(values.coin_currency ?? '');
  // The chain stops at its first finding. With a least amount of 0.1, a smallest trade of 0.5, a
  // largest of 0.2 and a total of 0.3, only the largest is reported.
  if (!(min > 0)) errors.min_amount = translate('input_required');
  else if (isLess(min, least))
    errors.min_amount = translate('offers_explain_min_amount', {
      COIN: toUpperCase(values.coin_currency),
      amount: leastText(values.coin_currency ?? ''),
    });
  else if (max > 0 && isLess(max, min)) errors.max_amount = translate('offer_largest_below_smallest');
  else if (total > 0 && isLess(total, min)) errors.total_amount = translate('offer_total_below_smallest');
  return errors;
}
