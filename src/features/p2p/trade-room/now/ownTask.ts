import { isDepositClosed, lacksMoneyToSell } from '../model';
import type { TradeRecord, TradeWithRole } from '../records';
import {
  hasArrived,
  hasComeBack,
  isWaitingToBePicked,
  mayHavePaid,
  mustNotPay,
  nextDeadline,
  waitsForBank,
} from './situation';

/** What a trade waits for its reader to do. */
interface OwnTask {
  textKey: TaskKey;
  /** Until when, in ms since the epoch; there is not always such a moment. */
  deadline?: number;
}

type TaskKey =
  | 'pickingBuyerStatusUnpaid'
  | 'trade_card_send_code'
  | 'trade_task_pay'
  | 'trade_task_say_paid'
  | 'payment'
  | 'trade_task_prove'
  | 'trade_title_buyer_awaiting_fiat'
  | 'trade_task_redeem'
  | 'trade_task_release'
  | 'trade_task_deposit';

/** A dispute waits for the buyer's receipt: without it the support team gives the coin back to the seller. */
export const lacksReceipt = ({ status, gift_card_type, payment_receipt_details: receipt }: TradeRecord) =>
  status === 'disputed' && !receipt && !gift_card_type;

function keyOfBuyer(one: TradeWithRole): TaskKey | undefined {
  const { status, gift_card_type } = one.trade;
  if (mustNotPay(one)) return undefined;
  if (isWaitingToBePicked(one)) return 'pickingBuyerStatusUnpaid';
  if (hasComeBack(one)) return 'trade_task_say_paid';
  // The payment can be somebody else's: nobody is asked to confirm what they may not have done.
  if (mayHavePaid(one)) return 'payment';
  if (status === 'unpaid' || status === 'picked') return gift_card_type ? 'trade_card_send_code' : 'trade_task_pay';
  if (status === 'awaiting_fiat') return 'trade_title_buyer_awaiting_fiat';
  if (one.trade.paid_at && lacksReceipt(one.trade)) return 'trade_task_prove';
}

function keyOfSeller(one: TradeWithRole): TaskKey | undefined {
  const { trade } = one;
  if (hasArrived(one) || waitsForBank(one)) return undefined;
  if (trade.status === 'paid') return trade.gift_card_type ? 'trade_task_redeem' : 'trade_task_release';
  if (lacksMoneyToSell(one)) return 'trade_title_buyer_awaiting_fiat';
  if (trade.status === 'awaiting') return 'trade_task_deposit';
}

/** In a dispute the support team gives each their own time. */
const deadlineOf = (one: TradeWithRole) => (one.trade.status === 'disputed' ? undefined : nextDeadline(one));

/** Nothing while the other one, or the exchange, has to act. */
export function ownTask(one: TradeWithRole): OwnTask | undefined {
  if (isDepositClosed(one)) return undefined;
  const textKey = one.role === 'buyer' ? keyOfBuyer(one) : keyOfSeller(one);
  return textKey && { textKey, deadline: deadlineOf(one) };
}

/** Where somebody has to act stands first, and what is due soonest before all; the others keep their order. */
export function mostUrgentFirst(trades: TradeWithRole[]) {
  const urgency = (one: TradeWithRole) => {
    const task = ownTask(one);
    return task ? (task.deadline ?? Number.MAX_SAFE_INTEGER) : Number.POSITIVE_INFINITY;
  };
  const ranked = trades.map(one => ({ one, at: urgency(one) }));
  return ranked.sort((a, b) => (a.at === b.at ? 0 : a.at - b.at)).map(({ one }) => one);
}
