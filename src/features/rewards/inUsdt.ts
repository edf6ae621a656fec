import { type Amount, formatCoinAmount } from '@/core/amounts';

/** An amount of a reward or a voucher, as short as it can be read. */
export const inUsdt = (amount: Amount) =>
  formatCoinAmount(amount, 'usdt', { unitFormat: 'unit', stripInsignificantZeros: true });
