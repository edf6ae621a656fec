import { type Amount, displayCurrency, formatCurrency } from '@/core/amounts';

/** Every digit that the exchange names: fees are less than what other amounts are rounded to. */
export const exactCoins = (amount: Amount | undefined, coin: string) =>
  amount === undefined ? '--' : `${formatCurrency(amount, undefined, { strip: true })} ${displayCurrency(coin)}`;
