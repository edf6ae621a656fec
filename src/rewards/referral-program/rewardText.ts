import { type Amount, formatCoinAmount } from '@/core/amounts';

/** A reward as people say it: "5 USDT". */
export const rewardText = (amount: Amount | undefined, coin: string) =>
  formatCoinAmount(amount, coin, { unitFormat: 'unit', stripInsignificantZeros: true });
