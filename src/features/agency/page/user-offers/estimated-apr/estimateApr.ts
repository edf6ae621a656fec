import { type Amount, divide, multiply, parseFloatAmount } from '@/core/amounts';
import type { EarningSummary } from '../../records';

/** What a year would bring, in per cent of the capital, if each day were like those so far. */
export function estimateApr({ earned_amount, days }: Pick<EarningSummary, 'earned_amount' | 'days'>, capital: Amount) {
  const money = parseFloatAmount(capital);
  return days > 0 && money > 0 ? divide(multiply(earned_amount, 365, 100), multiply(days, money)) : undefined;
}
