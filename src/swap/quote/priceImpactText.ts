import { type Amount, formatFixedNumber, multiply } from '@/core/amounts';

/** 0.0123 → "1.23" */
export const formattedPriceImpactPercentage = (priceImpact: Amount = Number.NaN) =>
  formatFixedNumber(multiply(priceImpact, 100));
