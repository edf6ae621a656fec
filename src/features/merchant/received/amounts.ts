import { type Amount, formatCoinAmount, subtract } from '@/core/amounts';
import type { MerchantCharge } from '../payment/records';

/** What the charge is paid with. */
export const payingCoin = ({ payment_coin_currency, coin_currency }: MerchantCharge) =>
  payment_coin_currency || coin_currency;

/** What it costs in one of the coins that it can be paid with. */
export const amountIn = ({ equivalent_coin_amounts, coin_amount }: MerchantCharge, coin: string): Amount =>
  equivalent_coin_amounts ? (equivalent_coin_amounts[coin] ?? coin_amount) : coin_amount;

/** What it was paid with or, until then, what it costs: in the coin that it is paid with. */
export const costOf = (charge: MerchantCharge): Amount => charge.coin_sent ?? amountIn(charge, payingCoin(charge));

/** What the payer still has to send or buy. */
export function missingAmount(charge: MerchantCharge): Amount {
  return Math.max(0, subtract(costOf(charge), charge.received_coin_amount));
}

/** Something came in that didn't pay the charge: too much, or too late. It is the payer's. */
export function hasKeptCoins(charge: MerchantCharge) {
  const { status, received_coin_amount: received } = charge;
  return Number(received) > 0 && (status === 'cancelled' || subtract(received, costOf(charge)) > 0);
}

/** Its time ran out while its payer got the coin: what they have sent or bought by then arrives later, and pays nothing. */
export const isLateComing = (charge: MerchantCharge) =>
  charge.status === 'cancelled' &&
  (charge.payment_method === 'deposit_coin' || charge.payment_method === 'buy_coin') &&
  Number(missingAmount(charge)) > 0;

/** Whole, with its code: somebody sends exactly this. */
export const amountText = (amount: Amount, coin: string) =>
  formatCoinAmount(amount, coin, { unitFormat: 'unit', stripInsignificantZeros: true });
