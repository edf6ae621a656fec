import { type Amount, formatUniAmount } from '@/core/amounts';

/** What a swap costs, in words. A small fee keeps its first digits: rounded up to 0.01, it would seem a tenth of 0.11 USDT. */
export const feeText = (amount: Amount | null | undefined, coin: string) =>
  formatUniAmount(amount, coin, { unitFormat: 'unit', stripInsignificantZeros: true, keepsFirstDigits: true });
