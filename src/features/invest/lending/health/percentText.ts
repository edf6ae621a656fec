import { type Amount, formatCurrency, multiply } from '@/core/amounts';

/** A part of one, in percent. What somebody has to spare is cut, what they owe is rounded up: nobody feels too safe. */
export const percentText = (part: Amount, { roundUp = false, digits = 1 } = {}) =>
  `${formatCurrency(multiply(part, 100), digits, { roundUp })}%`;
