import { displayCurrency, formatFiatAmount } from '@/core/amounts';
import { displayedFor, isMoneyClosed, lacksMoneyToSell } from '../model/viewer';
import type { TradeWithRole } from '../records';
import { amountThatMatters } from './situation';
import { useMissingMoney } from './useMissingMoney';

/** The one number that somebody thinks of now, with its unit. Who has to add money reads only how much is missing. */
export function useAmountThatMatters(one: TradeWithRole) {
  const { fiat_currency: money, status } = one.trade;
  const missing = useMissingMoney(one);
  if (isMoneyClosed(one)) return undefined;
  if (lacksMoneyToSell(one) || (one.role === 'buyer' && status === 'awaiting_fiat'))
    return missing ? `${formatFiatAmount(missing, money)} ${displayCurrency(money)}` : undefined;
  const quantity = amountThatMatters(one);
  return quantity && `${quantity.formattedAmount} ${displayedFor(one, quantity.currency)}`;
}
