import { type Amount, formatUniAmount } from '@/core/amounts';

/** An amount with its coin, in all its digits; nothing is "0", and "--" stands for what is not known. */
export const inCoin = (amount: Amount | undefined, coin: string) =>
  formatUniAmount(amount, coin, { unitFormat: 'unit', showDash: true, stripInsignificantZeros: Number(amount) === 0 });
