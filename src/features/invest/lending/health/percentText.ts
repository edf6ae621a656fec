import { type Amount, formatCurrency, multiply } from '@/core/amounts';
import { inPercent } from '@/i18n';

/** A part of one, in percent, cut after its last digit: nobody reads of more room than they have. */
export const percentText = (part: Amount, { digits = 1 } = {}) =>
  inPercent(formatCurrency(multiply(part, 100), digits));
