import {
  type Amount,
  applyDepositFee,
  formatFiatAmount,
  invalidAmount,
  parseFloatAmount,
  subtract,
} from '@/core/amounts';
import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';
import { fiatDepositLimits } from '../calculateFiatDepositAmount';
import { countryOfDeposit } from './depositFee';

/** What has to be sent so that this much reaches the wallet. */
export const amountToSend = (amount: Amount, currency: string, user?: CurrentUserRecord) =>
  applyDepositFee(amount, countryOfDeposit(currency), user);

/** What is wrong with an amount, in words. Whether it was typed or came with a link makes no difference. */
export function amountProblem(amount: Amount | undefined, currency: string, user?: CurrentUserRecord) {
  if (invalidAmount(amount) || Number.isNaN(parseFloatAmount(amount))) return translate('input_required');
  const { min = 0, max } = fiatDepositLimits({ fiatCurrency: currency, currentUser: user });
  const money = (limit: Amount) => formatFiatAmount(limit, currency, { unitFormat: 'unit' });
  if (!(parseFloatAmount(amount) > 0) || parseFloatAmount(amount) < parseFloatAmount(min))
    return translate('amount_greater_equal_minimum_amount', { minimum: money(min) });
  if (max !== undefined && amountToSend(amount, currency, user) > parseFloatAmount(max)) {
    const fee = subtract(amountToSend(max, currency, user), max);
    return translate('amount_lower_equal_maximum_amount', { maximum: money(subtract(max, fee)) });
  }
  return undefined;
}
