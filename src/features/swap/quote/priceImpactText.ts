import { type Amount, formatCurrency, multiply } from '@/core/amounts';

/** 0.0123 → "1.23" */
export const formattedPriceImpactPercentage = (priceImpact: Amount = Number.NaN) =>
  formatCurrency(multiply(priceImpact, 100), 2);
