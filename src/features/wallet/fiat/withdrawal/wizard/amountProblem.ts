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
export function amountProblem(amount: Amount | undefined, currency: string, available?: Amount) {
  if (!(parseFloatAmount(amount) > 0)) return noAmount(amount);
  if (available === undefined || subtract(available, normalizeAmountString(amount)) >= 0) return undefined;
  const balance = formatFiatAmount(available, currency);
  return translate('amount_exceeds_balance', { balance, currency: displayCurrency(currency) });
}
