/*
 * Checks a typed amount against zero and an optional maximum; the first rule broken gives the
 * message, and undefined means no fault.
 */
import { type Amount, displayCurrency, normalizeAmountString } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { translate } from '@/i18n';
import { inCoin } from './inCoin';

/** Why this amount cannot be moved, in words. */
export function amountFault(typed: string, coin: string, maximum?: Amount) {
  const amount = exactly(normalizeAmountString(typed));
  if (!amount?.gt(0)) return translate('amount_greater_than_minimum_amount', { minimum: 0 });
  // The maximum itself passes: 5 of 5 is fine, 5.01 is not. Without a maximum, being positive is
  // enough.
  if (maximum === undefined || amount.lte(maximum)) return;
  if (!(Number(maximum) > 0)) return translate('insufficient_coin_balance', { currency: displayCurrency(coin) });
  return translate('amount_lower_equal_maximum_amount', { maximum: inCoin(maximum, coin) });
}
