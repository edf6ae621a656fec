import type { Sandbox } from '../core/sandbox';
import { type Trade, tradeBook } from '../p2p/trades/tradeBook';

/** These two have finished no other trade. Else friends could send the same coins to and fro, for a gift each time. */
export const isFirstBetween = (sandbox: Sandbox, trade: Trade) =>
  tradeBook(sandbox)
    .of(trade.buyer)
    .every(one => one === trade || one.status !== 'released' || ![one.buyer, one.seller].includes(trade.seller));
