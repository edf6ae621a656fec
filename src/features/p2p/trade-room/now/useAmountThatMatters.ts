import { displayCurrency, formatFiatAmount } from '@/core/amounts';
import { displayedFor, isDepositClosed, lacksMoney } from '../model/viewer';
import type { TradeWithRole } from '../records';
import { amountThatMatters } from './situation';
import { useCoinToSend } from './useCoinToSend';
import { useMissingMoney } from './useMissingMoney';

/** The one number that somebody thinks of now, with its unit. Who has to add money or coins reads only how much is missing. */
export function useAmountThatMatters(one: TradeWithRole) {
  const { fiat_currency: money } = one.trade;
  const missing = useMissingMoney(one);
  const { toSend } = useCoinToSend(one);
  if (lacksMoney(one))
    return missing && !isDepositClosed(one)
      ? `${formatFiatAmount(missing, money)} ${displayCurrency(money)}`
      : undefined;
  const quantity = toSend ?? amountThatMatters(one);
  return quantity && `${quantity.formattedAmount} ${displayedFor(one, quantity.currency)}`;
}
