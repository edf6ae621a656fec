import { getTradePhaseByTradeStatus, isTradeClosed } from '@/p2p/trade-room/model/status';
import type { TradeCommand, TradeRole, TradeStatus } from '@/p2p/trade-room/records';

interface Rule {
  by: TradeRole[];
  from: TradeStatus[];
  to: TradeStatus;
}

/** Who may ask for what, when, and where it leads. Locking the coin and running out of time is the exchange's part. */
export const rules: Record<TradeCommand, Rule> = {
  try_start: { by: ['buyer', 'seller'], from: ['awaiting', 'awaiting_fiat'], to: 'unpaid' },
  pick: { by: ['buyer'], from: ['unpaid'], to: 'picked' },
  unpick: { by: ['buyer'], from: ['unpaid', 'picked'], to: 'unpicked' },
  mark_as_paid: { by: ['buyer'], from: ['unpaid', 'picked'], to: 'paid' },
  release: { by: ['seller'], from: ['paid', 'disputed'], to: 'released' },
  dispute: { by: ['buyer', 'seller'], from: ['unpaid', 'picked', 'paid'], to: 'disputed' },
  // Once the money may be on its way, only the one who sent it can give the coin back.
  cancel: {
    by: ['buyer'],
    from: ['awaiting', 'awaiting_fiat', 'unpaid', 'picked', 'paid', 'disputed'],
    to: 'cancelled',
  },
  reopen: { by: ['buyer'], from: ['cancelled', 'cancelled_automatically', 'unpicked'], to: 'unpaid' },
};

export const isCommand = (word: string): word is TradeCommand => Object.hasOwn(rules, word);

/** What becomes of a trade whose time runs out. */
export const whenLate: Partial<Record<TradeStatus, TradeStatus>> = {
  awaiting: 'aborted',
  awaiting_fiat: 'aborted_fiat',
  unpaid: 'cancelled_automatically',
  picked: 'cancelled_automatically',
  // The buyer has paid and nobody answers: somebody has to look at it.
  paid: 'disputed',
};

/** The seller's coin is set aside. */
export const holdsCoin = (status: TradeStatus) => getTradePhaseByTradeStatus(status) === 'locked';

export type TradeTab = 'active' | 'disputed' | 'completed' | 'closed';
export function tabOf(status: TradeStatus): TradeTab {
  if (status === 'released') return 'completed';
  if (status === 'disputed') return 'disputed';
  return isTradeClosed(status) ? 'closed' : 'active';
}
