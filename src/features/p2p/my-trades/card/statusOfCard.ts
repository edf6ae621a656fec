import type { LozengeVariant } from '@/ui/base/props';
import { getTradeStatusText, isFiatTokenWithdrawer, isTradeBuyer } from '../../trade-room';
import type { TradeRecord, TradeRole, TradeWithRole } from '../../trade-room/records';

const variants: Partial<Record<string, LozengeVariant>> = {
  paid: 'info-light',
  disputed: 'danger-light',
  released: 'success',
  cancelled: 'gray-light',
  cancelled_automatically: 'gray-light',
  unpicked: 'gray-light',
  aborted: 'gray-light',
  aborted_fiat: 'gray-light',
};

/** How a trade stands, in the words that it has everywhere and in the colour of its card. */
export function statusOfCard(trade: TradeRecord, role: TradeRole): { text: string; variant: LozengeVariant } {
  const one = { trade, role } as TradeWithRole;
  const text = getTradeStatusText(isTradeBuyer(one), isFiatTokenWithdrawer(one), trade);
  // The servers may get to know a status before the app does.
  return {
    text: text || trade.status,
    variant: trade.is_payment_stopped ? 'danger-light' : (variants[trade.status] ?? 'warning'),
  };
}
