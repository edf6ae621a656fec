import { type Amount, formatCoinAmount } from '@/core/amounts';

/** A reward as people say it, "5 USDT", and to its last digit: a share of a fee is often less than a cent. */
export const rewardText = (amount: Amount | undefined, coin: string) =>
  formatCoinAmount(amount, coin, { unitFormat: 'unit', precision: 8, stripInsignificantZeros: true });
