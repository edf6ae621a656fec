import { isFiatToken } from '@/core/amounts';
import { translate } from '@/i18n/translate';
import type { LozengeVariant } from '@/ui/base/props';
import { titleForPickingStatus } from '../../trade-room';
import type { TradeRecord, TradeRole, TradeStatus } from '../../trade-room/records';

const keys = {
  awaiting: 'statusAwaiting',
  aborted: 'statusAborted',
  awaiting_fiat: 'statusAwaitingFiat',
  aborted_fiat: 'statusAbortedFiat',
  unpaid: 'statusUnpaid',
  picked: 'statusPicked',
  unpicked: 'statusUnpicked',
  paid: 'statusPaid',
  disputed: 'statusDisputed',
  released: 'statusReleased',
  cancelled: 'statusCancelled',
  cancelled_automatically: 'statusCancelledAutomatically',
} as const satisfies Record<TradeStatus, unknown>;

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

/** Money leaves the wallet for a bank, and the bank has been told. */
const isBankTransferUnderWay = ({ status, coin_currency, taker_side, offer_data }: TradeRecord, role: TradeRole) =>
  status === 'paid' &&
  isFiatToken(coin_currency) &&
  role === 'seller' &&
  taker_side === 'sell' &&
  offer_data.payment_method === 'p2p_banking';

/** How a trade stands, in the words and the colour of its card. */
export function statusOfCard(trade: TradeRecord, role: TradeRole): { text: string; variant: LozengeVariant } {
  const { status, enable_picking_checkpoint } = trade;
  if (trade.is_payment_stopped) return { text: translate('trade_status_stopped'), variant: 'danger-light' };
  if (isBankTransferUnderWay(trade, role)) return { text: translate('status_processing'), variant: 'info-light' };
  const ofPicking = enable_picking_checkpoint && titleForPickingStatus(status, role === 'buyer');
  return {
    // The servers may get to know a status before the app does.
    text: ofPicking || (Object.hasOwn(keys, status) ? translate(keys[status]) : status),
    variant: variants[status] ?? 'warning',
  };
}
