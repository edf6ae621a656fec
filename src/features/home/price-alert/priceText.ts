import { type Amount, type AmountOptions, formatCoinAmount, formatFiatAmount } from '@/core/amounts';

/** A price in a country's money, or in USDT. */
export const priceText = (amount: Amount, fiat: string, options: AmountOptions) =>
  (fiat === 'usdt' ? formatCoinAmount : formatFiatAmount)(amount, fiat, options);
