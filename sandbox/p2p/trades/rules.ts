import { getTradePhaseByTradeStatus, isTradeClosed } from '@/features/p2p/trade-room/model/status';
import type { TradeCommand, TradeRole, TradeStatus } from '@/features/p2p/trade-room/records';

/** From where a trade stands to where somebody's command takes it. */
type Ways = Partial<Record<TradeStatus, TradeStatus>>;

const to = (end: TradeStatus, ...from: TradeStatus[]): Ways => Object.fromEntries(from.map(status => [status, end]));
const dispute = to('disputed', 'unpaid', 'picked', 'paid');
const start = to('unpaid', 'awaiting', 'awaiting_fiat');

/** Who may ask for what, when, and where it leads. Locking the coin and running out of time is the exchange's part. */
export const rules: Record<TradeCommand, Partial<Record<TradeRole, Ways>>> = {
  try_start: { buyer: start, seller: start },
  pick: { buyer: to('picked', 'unpaid') },
  unpick: { buyer: to('unpicked', 'unpaid', 'picked') },
  mark_as_paid: { buyer: to('paid', 'unpaid', 'picked') },
  release: { seller: to('released', 'paid', 'disputed') },
  dispute: { buyer: dispute, seller: dispute },
  // Once the money may be on its way, only the one who sent it can give the coin back.
  cancel: {
    buyer: {
      awaiting: 'aborted',
      awaiting_fiat: 'aborted_fiat',
      ...to('cancelled', 'unpaid', 'picked', 'paid', 'disputed'),
    },
    seller: { awaiting: 'aborted' },
  },
  reopen: { buyer: to('unpaid', 'cancelled', 'cancelled_automatically', 'unpicked') },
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
