import type { Sandbox } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { type Trade, tradeBook } from '../../p2p/trades/tradeBook';

/** What somebody gets back whose first trade is for a payment. */
export const CASHBACK = { amount: '1', coin: 'usdt' };

/** Whether the user has finished none but, at most, this one. */
export const isFirstTrade = (sandbox: Sandbox, user: SandboxUser, trade?: Trade) =>
  tradeBook(sandbox)
    .of(user)
    .every(one => one === trade || one.status !== 'released');
