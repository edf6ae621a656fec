import { type Amount, divide, multiply, parseFloatAmount, subtract, withPrecision } from '@/core/amounts';
import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '@/core/env/globals';
import type { CoinAccount } from './records';

/** Where the fee tables have a coin; nowhere while a coin with several networks waits for the choice of one. */
function feeKey(coin: string, layer?: string) {
  if (layer) return `${coin}_${layer}`;
  return COIN_CURRENCY_CONFIG.coin_to_layers?.[coin] ? undefined : coin;
}

const numberIn = (table: Record<string, Amount> | undefined, key: string | undefined) =>
  parseFloatAmount(key && table?.[key]) || 0;

/** The fixed fee, in the coin. */
export const getCoinWithdrawalFeeFromLayer = (coin: string, layer?: string) =>
  numberIn(SERVER_ENV.withdraw_fees, feeKey(coin, layer));

/** The same, by the coin's usual network when none is named. */
export const getCoinWithdrawalFee = (coin: string, layer?: string) =>
  getCoinWithdrawalFeeFromLayer(coin, layer ?? SERVER_ENV.default_layers?.[coin]);

/** What coins that take a part of the amount cost; null where the fixed fee counts. */
export function getCoinWithdrawalFeeWithAmountPercentage(coin: string, amount: Amount, layer?: string) {
  const percentage = numberIn(SERVER_ENV.withdrawal_fee_percentages, feeKey(coin, layer));
  return percentage === 0 ? null : divide(multiply(amount, percentage), 100);
}

interface Withdrawable {
  account?: Pick<CoinAccount, 'coin_currency' | 'available_balance'>;
  /** The fixed fee, in the coin. */
  withdrawal_fee?: Amount;
}

/** The most that can be sent so that the fee is covered too. */
export function getAvailableWithdrawableBalance({ account, withdrawal_fee = 0 }: Withdrawable = {}) {
  if (!account) return 0;
  const { coin_currency: coin, available_balance: available } = account;
  const percentage = numberIn(SERVER_ENV.withdrawal_fee_percentages, coin);
  const most = percentage
    ? divide(multiply(available, 100), 100 + percentage)
    : Math.max(subtract(available, withdrawal_fee), 0);
  return withPrecision(most, COIN_CURRENCY_CONFIG.precision_digits?.[coin] ?? 2);
}
