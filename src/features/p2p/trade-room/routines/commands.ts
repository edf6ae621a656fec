import { call, fork, put, select } from 'typed-redux-saga';
import { askUntilAnswered, failureOf, mayHaveBeenDone, post, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import {
  changeStatusError,
  type remindTrader,
  remindTraderError,
  remindTraderSuccess,
  requestChangeStatusSuccess,
} from '../actions';
import { getTradePhaseByTradeStatus, isTradeClosed } from '../model/status';
import type { TradeCommand, TradeStatus } from '../records';
import { selectTradeByRefValue } from '../state/trade';
import { askForTrade, keepTrade, refreshTrade } from './trades';

/** By where a trade stands one can tell whether a command was carried out. */
const wasDone: Record<TradeCommand, (status: TradeStatus) => boolean> = {
  mark_as_paid: status => ['paid', 'disputed', 'released'].includes(status),
  pick: status => ['picked', 'paid', 'disputed', 'released'].includes(status),
  unpick: status => status === 'unpicked',
  cancel: status => getTradePhaseByTradeStatus(status) === 'cancelled',
  release: status => status === 'released',
  dispute: status => status === 'disputed',
  reopen: status => !isTradeClosed(status),
  try_start: status => status !== 'awaiting' && status !== 'awaiting_fiat',
};

/**
 * Carries out one kind of command. Coin and money depend on it: it is sent once, and counts as done when the trade itself
 * says so.
 */
export function makeTradeRequest(command: TradeCommand) {
  const underWay = new Set<string>();

  return function* ({ payload }: { payload: { ref: string } }) {
    const { ref, ...facts } = payload;
    if (underWay.has(ref)) return; // a second tap: the first one's answer is for both
    underWay.add(ref);
    try {
      yield* carryOut(command, ref, facts);
    } catch (error) {
      const { message } = failureOf(error);
      noticeError(message);
      yield* put(changeStatusError({ ref, command, message }));
      // Mostly it was refused because the trade has moved on, unheard.
      yield* fork(refreshTrade, ref);
    } finally {
      underWay.delete(ref);
    }
  };
}

function* carryOut(command: TradeCommand, ref: string, facts: object) {
  let problem: unknown;
  try {
    yield* call(post, `/api/v1/trades/${segment(ref)}/${command}`, facts);
  } catch (error) {
    if (!mayHaveBeenDone(error)) throw error;
    problem = error;
  }

  const known = yield* select(selectTradeByRefValue(ref));
  if (!known || !wasDone[command](known.trade.status)) {
    const trade = yield* askUntilAnswered(() => askForTrade(ref));
    yield* keepTrade(trade);
    if (problem && !wasDone[command](trade.trade.status)) throw problem;
  }
  yield* put(requestChangeStatusSuccess({ ref, command }));
}

export function* handleRemindTrader({ payload: { ref, channel } }: ActionOf<typeof remindTrader>) {
  try {
    yield* call(post, `/api/v1/trades/${segment(ref)}/remind`, { channel });
    yield* put(remindTraderSuccess({ ref }));
  } catch (error) {
    const { message } = failureOf(error);
    noticeError(message);
    yield* put(remindTraderError({ ref, message }));
  }
}
