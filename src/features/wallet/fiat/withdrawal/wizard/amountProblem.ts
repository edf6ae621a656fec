import {
  type Amount,
  displayCurrency,
  formatFiatAmount,
  normalizeAmountString,
  parseFloatAmount,
  subtract,
} from '@/core/amounts';
import { noAmount } from '@/core/amounts/noAmount';
import { translate } from '@/i18n';

/** What is wrong with an amount, in words. Whether it was typed or came from another page makes no difference. */
export function amountProblem(amount: Amount | undefined, currency: string, available?: Amount, least: Amount = 0) {
  if (!(parseFloatAmount(amount) > 0)) return noAmount(amount);
  const inFull = (value: Amount) => formatFiatAmount(value, currency, { unitFormat: 'unit' });
  // Whoever hasn't enough for any withdrawal would be sent from one amount to the other.
  if (available !== undefined && !(parseFloatAmount(available) > 0))
    return translate('amount_none_in_wallet', { currency: displayCurrency(currency) });
  if (available !== undefined && subtract(available, least) < 0)
    return translate('amount_balance_below_minimum', { balance: inFull(available), minimum: inFull(least) });
  if (subtract(normalizeAmountString(amount), least) < 0)
    return translate('amount_greater_equal_minimum_amount', { minimum: inFull(least) });
  if (available === undefined || subtract(available, normalizeAmountString(amount)) >= 0) return undefined;
  const balance = formatFiatAmount(available, currency);
  return translate('amount_exceeds_balance', { balance, currency: displayCurrency(currency) });
}
