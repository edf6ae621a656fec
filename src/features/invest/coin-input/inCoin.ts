import { type Amount, formatUniAmount } from '@/core/amounts';

/** An amount with its coin, in all its digits; "--" while it is not known. */
export const inCoin = (amount: Amount | undefined, coin: string) =>
  formatUniAmount(amount, coin, { unitFormat: 'unit', showDash: true });
