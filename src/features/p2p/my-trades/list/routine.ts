import type { Task } from 'redux-saga';
import { call, delay, fork, put, select, take, takeEvery } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get } from '@/core/http';
import { selectUserId } from '@/core/session';
import { type SocketMessage, subscribe } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n/translate';
import { heardNow } from '../../trade-room';
import type { TradeWithRole } from '../../trade-room/records';
import {
  fetchMyTrades,
  followMyTrades,
  loadMyTrades,
  loadTradesError,
  loadTradesSuccess,
  myTradeChanged,
  refreshMyTrades,
} from './actions';
import type { TradesAnswer } from './records';
import { selectTradesEntry } from './slice';

export function* watchTradesList() {
  yield* takeEvery(loadMyTrades, endsRefresh(load));
  yield* takeEvery(refreshMyTrades, refresh);
  yield* fork(followLists);
}

/** An earlier question, such as half of a number that is looked for, no longer counts when its answer comes. */
function* load({ payload: request }: ActionOf<typeof loadMyTrades>) {
  const { tradeStatus } = request;
  const entry = selectTradesEntry(tradeStatus);
  try {
    const asked = heardNow();
    const query = { ...request, with_item_count: true };
    const { trades = [], meta } = yield* call(get<Partial<TradesAnswer>>, '/api/v2/trades', query);
    if ((yield* select(entry)).filters !== request) return;
    // The seconds that a trade has left count from the question: a slow answer gives nobody more time.
    yield* put(loadTradesSuccess({ trades: trades.map(one => ({ ...one, ...asked })), meta, tradeStatus }));
  } catch (error) {
    const failure = failureOf(error);
    if ((yield* select(entry)).filters === request) yield* put(loadTradesError({ error: failure, tradeStatus }));
  }
}

function* refresh({ payload: { tradeStatus, refreshingScreen } }: ActionOf<typeof refreshMyTrades>) {
  const { filters } = yield* select(selectTradesEntry(tradeStatus));
  yield* put(loadMyTrades({ ...filters, tradeStatus, hideLoading: true, refreshingScreen }));
}

/** Each list for itself: one that closes takes nothing from another. */
function* followLists() {
  const lists = new Map<string, Task>();
  for (;;) {
    const { payload: list } = yield* take(followMyTrades);
    lists.get(list.listId)?.cancel();
    lists.delete(list.listId);
    if (list.refs.length > 0) lists.set(list.listId, yield* fork(follow, list));
  }
}

/** In ms: after so long a dead line may have kept news back, and nobody has said so. */
const SILENCE = 30_000;

function* follow({ tradeStatus, refs }: ActionOf<typeof followMyTrades>['payload']) {
  function* changed({ trade_with_role: news }: SocketMessage<{ trade_with_role: TradeWithRole }>) {
    const { tradesWithRoles } = yield* select(selectTradesEntry(tradeStatus));
    const known = tradesWithRoles?.find(({ trade }) => trade.id === news.trade.id);
    yield* put(myTradeChanged({ ...news, ...heardNow() }));
    // It may belong under another tab by now.
    if (known?.trade.status !== news.trade.status) yield* put(refreshMyTrades({ tradeStatus }));
  }

  const userId = yield* select(selectUserId);
  const leaves: (() => void)[] = [];
  try {
    for (const ref of refs)
      leaves.push(yield* subscribe({ channel: `${userId}:trade_${ref}`, event: 'updated', callback: changed }));
    for (;;) {
      yield* delay(SILENCE);
      yield* put(refreshMyTrades({ tradeStatus }));
    }
  } finally {
    for (const leave of leaves) leave();
  }
}

/** Long enough to read where the list will arrive. */
const READING_TIME = { autoClose: 15_000 };

export function* watchFetchingTradesList() {
  yield* takeEvery(fetchMyTrades, askForFile);
}

function* askForFile({ payload: { tradeStatus } }: ActionOf<typeof fetchMyTrades>) {
  try {
    const isAccepted = (yield* call(get, '/api/v1/trades/download', { tradeStatus })) === true;
    if (isAccepted) noticeSuccess(translate('download_trade_history_notice'), READING_TIME);
    else noticeError(translate('download_trade_history_error'), READING_TIME);
  } catch (error) {
    noticeError(failureOf(error).message, READING_TIME);
  }
}
