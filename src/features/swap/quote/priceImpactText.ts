import { type Amount, formatCurrency, multiply } from '@/core/amounts';

/** 0.0123 → "1.23" */
export const formattedPriceImpactPercentage = (priceImpact: Amount = Number.NaN) =>
  formatCurrency(multiply(priceImpact, 100), 2);

/**
 * By which part the price of a coin is worse for who buys or sells it. The impact says how much less arrives: who gets half
 * the coins for their money pays twice the price for each.
 */
export const worsePrice = (side: 'buy' | 'sell', impact: number) => (side === 'buy' ? impact / (1 - impact) : impact);
