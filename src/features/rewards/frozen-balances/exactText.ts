import { type Amount, formatUniAmount } from '@/core/amounts';

/** An amount to its last digit: what is locked is not rounded. */
export const exactText = (amount: Amount | undefined, currency: string) =>
  formatUniAmount(amount, currency, { unitFormat: 'unit', precision: 18, stripInsignificantZeros: true });
