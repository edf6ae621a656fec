import { displayCurrency, formatFiatAmount } from '@/core/amounts';
import { displayedFor, isDepositClosed, lacksMoney } from '../model/viewer';
import type { TradeWithRole } from '../records';
import { amountThatMatters } from './situation';
import { useMissingMoney } from './useMissingMoney';

/** The one number that somebody thinks of now, with its unit. Who has to add money reads only how much is missing. */
export function useAmountThatMatters(one: TradeWithRole) {
  const { fiat_currency: money } = one.trade;
  const missing = useMissingMoney(one);
  if (lacksMoney(one))
    return missing && !isDepositClosed(one)
      ? `${formatFiatAmount(missing, money)} ${displayCurrency(money)}`
      : undefined;
  const quantity = amountThatMatters(one);
  return quantity && `${quantity.formattedAmount} ${displayedFor(one, quantity.currency)}`;
}
