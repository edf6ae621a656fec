import { translate } from '@/i18n/translate';
import { isSemiAutoBanker, paymentDeadline, pickingDeadline } from '../../../trade-room';
import type { TradeWithRole } from '../../../trade-room/records';

/** What a trade waits for its reader to do. */
export interface OwnTask {
  text: string;
  /** Until when, in ms since the epoch; there is not always such a moment. */
  deadline?: number;
}

function taskOfBuyer(one: TradeWithRole): OwnTask | undefined {
  const { status, enable_picking_checkpoint, gift_card_type } = one.trade;
  if (status === 'unpaid' && enable_picking_checkpoint) {
    const key = isSemiAutoBanker(one) ? 'pickingBuyerStatusUnpaid_for_semi_auto_banker' : 'pickingBuyerStatusUnpaid';
    return { text: translate(key), deadline: pickingDeadline(one) };
  }
  if (status === 'unpaid' || status === 'picked')
    return {
      text: translate(gift_card_type ? 'trade_card_send_code' : 'trade_task_pay'),
      deadline: paymentDeadline(one),
    };
  if (status === 'awaiting_fiat')
    return { text: translate('trade_title_buyer_awaiting_fiat'), deadline: paymentDeadline(one) };
}

function taskOfSeller({ trade }: TradeWithRole): OwnTask | undefined {
  if (trade.status === 'paid')
    return { text: translate(trade.gift_card_type ? 'trade_task_redeem' : 'trade_task_release') };
  if (trade.status === 'awaiting') return { text: translate('trade_task_deposit') };
}

/** Nothing while the other one, or the exchange, has to act. */
export const ownTask = (one: TradeWithRole) => (one.role === 'buyer' ? taskOfBuyer(one) : taskOfSeller(one));

/** Where somebody has to act stands first, and what is due soonest before all; the others keep their order. */
export function mostUrgentFirst(trades: TradeWithRole[]) {
  const urgency = (one: TradeWithRole) => {
    const task = ownTask(one);
    return task ? (task.deadline ?? Number.MAX_SAFE_INTEGER) : Number.POSITIVE_INFINITY;
  };
  const ranked = trades.map(one => ({ one, at: urgency(one) }));
  return ranked.sort((a, b) => (a.at === b.at ? 0 : a.at - b.at)).map(({ one }) => one);
}
