import {
  type Amount,
  displayCurrency,
  formatFiatAmount,
  normalizeAmountString,
  parseFloatAmount,
  subtract,
} from '@/core/amounts';
import { translate } from '@/i18n';

/** What is wrong with an amount, in words. Whether it was typed or came from another page makes no difference. */
export function amountProblem(amount: Amount | undefined, currency: string, available?: Amount) {
  if (!(parseFloatAmount(amount) > 0)) return translate('input_required');
  if (available === undefined || subtract(available, normalizeAmountString(amount)) >= 0) return undefined;
  const balance = formatFiatAmount(available, currency);
  return translate('amount_exceeds_balance', { balance, currency: displayCurrency(currency) });
}
