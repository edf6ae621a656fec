import { translate } from '@/i18n/translate';
import type { TradeRecord, TradeRole, TradeStatus } from '../records';

/** A kind of status, by the names of the kit's `Status`. */
export type TradeStatusType = 'pending' | 'info' | 'error' | 'completed' | 'cancelled' | 'running';
/** What the trade page shows changes with the phase. */
export type TradePhase = 'awaiting' | 'awaiting_fiat' | 'locked' | 'released' | 'cancelled' | '';

interface Meaning {
  type: TradeStatusType;
  phase: TradePhase;
}

const meanings: Record<TradeStatus, Meaning> = {
  awaiting: { type: 'pending', phase: 'awaiting' },
  aborted: { type: 'pending', phase: 'cancelled' },
  awaiting_fiat: { type: 'pending', phase: 'awaiting_fiat' },
  aborted_fiat: { type: 'pending', phase: 'cancelled' },
  unpaid: { type: 'pending', phase: 'locked' },
  picked: { type: 'info', phase: 'locked' },
  unpicked: { type: 'cancelled', phase: 'cancelled' },
  paid: { type: 'info', phase: 'locked' },
  disputed: { type: 'error', phase: 'locked' },
  released: { type: 'completed', phase: 'released' },
  cancelled: { type: 'cancelled', phase: 'cancelled' },
  cancelled_automatically: { type: 'cancelled', phase: 'cancelled' },
};

/** The servers may get to know a status before the app does. */
type Status = TradeStatus | (string & {}) | undefined;
const meaningOf = (status: Status): Meaning =>
  (Object.hasOwn(meanings, status ?? '') && meanings[status as TradeStatus]) || { type: 'running', phase: '' };

export const getTradeStatusType = (status: Status) => meaningOf(status).type;
export const getTradePhaseByTradeStatus = (status: Status) => meaningOf(status).phase;
/** Nothing moves any more. */
export const isTradeClosed = (status: Status) => ['cancelled', 'released'].includes(getTradePhaseByTradeStatus(status));

/** Whether there is something that this person can do, so that the commands have their own place on small screens. */
export const shouldUseFooterAbsolute = (role: TradeRole, status: Status) =>
  getTradePhaseByTradeStatus(status) === 'locked' ||
  status === 'awaiting' ||
  (role === 'buyer' && status === 'awaiting_fiat');

/** The account that the money was to go to does not exist. */
export const hasInvalidRecipient = ({ status, cancel_reason }: Partial<TradeRecord>) =>
  status === 'cancelled_automatically' && !!cancel_reason?.includes('invalid_recipient');

type PickingStatus = 'unpaid' | 'picked' | 'unpicked';
const isPickingStatus = (status: Status): status is PickingStatus =>
  status === 'unpaid' || status === 'picked' || status === 'unpicked';

const pickingKeys = {
  buyer: {
    unpaid: 'pickingBuyerStatusUnpaid',
    picked: 'pickingBuyerStatusPicked',
    unpicked: 'pickingBuyerStatusUnpicked',
  },
  seller: {
    unpaid: 'pickingSellerStatusUnpaid',
    picked: 'pickingSellerStatusPicked',
    unpicked: 'pickingSellerStatusUnpicked',
  },
} as const;

/** The title of a trade that the buyer first accepts; an empty text where that has nothing to do with it. */
export function titleForPickingStatus(trade: Partial<TradeRecord>, isBuyer: boolean) {
  const { status, enable_picking_checkpoint, is_reopened, gift_card_type } = trade;
  const keys = isBuyer ? pickingKeys.buyer : pickingKeys.seller;
  if (!enable_picking_checkpoint || !isPickingStatus(status)) return '';
  if (is_reopened && status !== 'unpicked') return ''; // who has paid is asked neither to accept nor for the money
  if (isBuyer && gift_card_type && status === 'picked') return ''; // a card is paid with its code
  return translate(keys[status]);
}

const texts = (buyer: string, withdrawer = buyer, seller = buyer) => ({ buyer, withdrawer, seller });
const statusTexts: Partial<Record<TradeStatus, ReturnType<typeof texts>>> = {
  // Who takes money out has no coin to bring: their wallet lacks money.
  awaiting: texts('statusAwaiting', 'statusAwaitingFiat'),
  aborted: texts('status_aborted'),
  awaiting_fiat: texts('statusAwaitingFiat', 'status_processing'),
  // What has ended never reads as if it went on.
  aborted_fiat: texts('status_aborted'),
  unpaid: texts('statusUnpaid', 'status_processing'),
  picked: texts('statusUnpaid', 'status_processing'),
  // The seller has the buyer's word for it, no more.
  paid: texts('statusPaid', 'status_processing', 'buyer_notices_payment'),
  disputed: texts('trade_disputed_title'),
  released: texts('statusReleased', 'status_delivered'),
  cancelled: texts('the_buyer_canceled', 'status_cancelled'),
  cancelled_automatically: texts('trade_canceled_automatically', 'status_cancelled'),
};

/** Where the trade stands, in the words of the person who reads it. */
export function getTradeStatusText(
  isBuyer: boolean,
  isFiatTokenWithdrawer: boolean,
  trade: Partial<TradeRecord>,
): string {
  const { status } = trade;
  if (trade.is_payment_stopped) return translate('trade_status_stopped');
  const picking = titleForPickingStatus(trade, isBuyer);
  if (picking) return picking;
  if (trade.completed_from_dispute_status && isTradeClosed(status)) return translate('trade_decided_by_support');
  const viewer = isBuyer ? 'buyer' : isFiatTokenWithdrawer ? 'withdrawer' : 'seller';
  const key = status && statusTexts[status]?.[viewer];
  const text = key ? translate(key) : '';
  return hasInvalidRecipient(trade) ? `${text} (${translate('invalid_recipient')})` : text;
}
