/*
 * Works out what is sent and what it costs, and refuses amounts or fees that don't fit the
 * settings. The amount comes first, because feeOf needs it for the minimum and for fees in
 * percent. Both compute with Big, so no digits are lost on the way.
 */
import Big from 'big.js';
import type { ServerEnv } from '@/core/env/records';
import type { CoinGiftRequest, CoinWithdrawalRequest } from '@/features/wallet/coin/withdrawal/records';
import { refuse } from '../../core/refuse';
import { coinCurrencyConfig } from '../../environment/coins';

/** The app computes with numbers, which end somewhere. */
const SAME_DIGITS = 10;

/** What the receiver gets, if so much can be sent. */
export function amountOf({ coin_currency: coin, coin_amount }: CoinWithdrawalRequest | CoinGiftRequest): Big {
  const digits = coinCurrencyConfig.precision_digits?.[coin] ?? 2;
  // Only plain digits pass. "-1", "1e3" and ".5" become zero and are refused as no amount at all.
  const amount = /^\d+(\.\d+)?$/.test(String(coin_amount)) ? new Big(coin_amount) : new Big(0);
  if (amount.eq(0)) refuse('Enter an amount.', 'Hãy nhập số tiền.');
  // With 2 decimals, 1.005 changes when rounded and is refused, while 1.500 stays equal and
  // passes.
  if (!amount.round(digits).eq(amount))
    refuse(
      `${coin.toUpperCase()} has at most ${digits} decimals.`,
      `${coin.toUpperCase()} có tối đa ${digits} chữ số thập phân.`,
    );
  return amount;
}

/** What the exchange takes for sending an amount out. Whoever was shown another fee has to see this one first. */
export function feeOf(
  asked: CoinWithdrawalRequest,
  amount: Big,
  { withdraw_fees, withdrawal_fee_percentages }: ServerEnv,
) {
  const { coin_currency: coin, coin_layer, withdrawal_fee } = asked;
  const COIN = coin.toUpperCase();
  // Settings are kept per network where a coin has several, as in "usdt_tron", and otherwise under
  // the coin alone.
  const key = coinCurrencyConfig.coin_to_layers?.[coin] ? `${coin}_${coin_layer}` : coin;
  const least = new Big(coinCurrencyConfig.min_withdrawals?.[key] ?? 0);
  if (amount.lt(least))
    refuse(`Send at least ${least.toFixed()} ${COIN}.`, `Hãy gửi ít nhất ${least.toFixed()} ${COIN}.`);
  const percentage = new Big(withdrawal_fee_percentages?.[key] ?? 0);
  // A percentage above zero replaces the fixed fee: 0.5 percent of 200 is 1.
  const fee = percentage.gt(0) ? amount.times(percentage).div(100) : new Big(withdraw_fees?.[key] ?? 0);
  // Both sides are rounded, so 0.30000000000000004 from the app still equals 0.3.
  if (!fee.round(SAME_DIGITS).eq(new Big(withdrawal_fee || 0).round(SAME_DIGITS)))
    refuse(
      `The fee is now ${fee.toFixed()} ${COIN}. Check the new total and continue.`,
      `Phí hiện tại là ${fee.toFixed()} ${COIN}. Hãy kiểm tra tổng mới rồi tiếp tục.`,
      'fee_changed',
    );
  return fee;
}
