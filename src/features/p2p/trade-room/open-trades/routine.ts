import { call, put } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { get } from '@/core/http';
import { loadOpenTradesSuccess } from '../actions';
import type { TradeWithRole } from '../records';
import { keepTrade, now } from '../routines/trades';

export function* fetchOpenTrades() {
  try {
    const asked = now();
    const query = { tradeStatus: 'active', per_page: 50 }; // the most urgent may be the oldest
    const { trades } = yield* call(get<{ trades: TradeWithRole[] }>, '/api/v2/trades', query);
    for (const one of trades) yield* keepTrade({ ...one, ...asked, ref: one.trade.ref });
    yield* put(loadOpenTradesSuccess(trades.map(({ trade }) => trade.ref)));
  } catch (error) {
    reportError(error); // the trades are still found by their notifications
  }
}
