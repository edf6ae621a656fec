import type { LozengeVariant } from '@/ui/base/props';
import { tradeStatusText } from '../../trade-room';
import type { TradeWithRole } from '../../trade-room/records';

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
export function statusOfCard(one: TradeWithRole): { text: string; variant: LozengeVariant } {
  const { trade } = one;
  // The servers may get to know a status before the app does.
  return {
    text: tradeStatusText(one) || trade.status,
    variant: trade.is_payment_stopped ? 'danger-light' : (variants[trade.status] ?? 'warning'),
  };
}
