import { action } from '@/core/store/action';
import type { TradeWithRole } from '../../trade-room/records';
import type { TradesAnswer, TradesRequest } from './records';

interface FollowedList {
  /** Two lists of one tab can lie above each other. */
  listId: string;
  tradeStatus: string;
  refs: string[];
}

const type = (name: string) => `vantorix/TradesList/${name}`;

export const loadMyTrades = action<TradesRequest>(type('LOAD_MY_TRADES'));
export const loadTradesSuccess = action(
  type('LOAD_TRADES_SUCCESS'),
  ({ trades, tradeStatus }: TradesAnswer & { tradeStatus: string }) => ({ tradesWithRoles: trades, tradeStatus }),
  ({ meta }) => meta,
);
export const loadTradesError = action<{ error: { message: string }; tradeStatus: string }>(type('LOAD_TRADES_ERROR'));
/** Looks quietly how the trades of a tab stand by now: the same page of them, by the same search. */
export const refreshMyTrades = action<{ tradeStatus: string; refreshingScreen?: string }>(type('REFRESH_MY_TRADES'));
/** Hears of every change of the trades that a list shows, until the same list names other ones, or none. */
export const followMyTrades = action<FollowedList>(type('FOLLOW_MY_TRADES'));
export const myTradeChanged = action<TradeWithRole>(type('MY_TRADE_CHANGED'));
/** Has the list of all trades of a tab sent by mail. */
export const fetchMyTrades = action<{ tradeStatus: string }>(type('FETCH_MY_TRADES'));
