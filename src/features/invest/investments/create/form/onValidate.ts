import { invalidAmount, multiply, parseFloatAmount } from '@/core/amounts';
import { getServerEnvFromStore } from '@/core/env';
import { translate } from '@/i18n';
import type { InvestmentValues } from './calculations';

/** One investment may be so much of all that the exchange takes. */
const SHARE_OF_LIMIT = 0.1;

/** What is wrong with the form, by field. Of several reasons the last one tells what to do. */
export function onValidate({ counterAmount }: Pick<InvestmentValues, 'counterAmount'>) {
  if (invalidAmount(counterAmount)) return { counterAmount: translate('input_required') };
  const amount = parseFloatAmount(counterAmount);
  const minimum = parseFloatAmount(getServerEnvFromStore('investment_min_usd'));
  const limit = getServerEnvFromStore('global_investment_limit_usd');

  if (amount < minimum) return { counterAmount: translate('amount_greater_equal_minimum_amount', { minimum }) };
  if (limit !== undefined && amount > multiply(limit, SHARE_OF_LIMIT))
    return { counterAmount: translate('investment_too_large') };
  if (!(amount > 0)) return { counterAmount: translate('amount_greater_than_minimum_amount', { minimum: 0 }) };
  return {};
}
