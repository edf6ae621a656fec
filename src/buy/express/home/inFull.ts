import { type Amount, formatUniAmount } from '@/core/amounts';

/** "0.5 BTC", "5,000,000 ₫" */
export const inFull = (amount: Amount | null | undefined, currency: string) =>
  formatUniAmount(amount, currency, { unitFormat: 'unit', stripInsignificantZeros: true });
