/*
 * Ties each action of the trade room to the routine that answers it. Plain actions go through
 * `on`, which starts a guarded run per action; the two live channels, trade and messages, go to
 * forked `keepFollowing` loops that get their own open and close actions. The routines put their
 * results back as actions, which the slices turn into state.
 */
import { fork, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import type { Action, ActionCreator } from '@/core/store';
import { markWarningAsSeen } from '../../trading/pre-trade/actions';
import { onMarkWarningAsSeen } from '../../trading/pre-trade/feature';
import { createTrade } from '../../trading/trade-create/actions';
import { onCreatingTrade } from '../../trading/trade-create/feature';
import {
  buyCoinBasedOnBest,
  loadFeedback,
  loadMessage,
  loadTrade,
  refreshChat,
  remindTrader,
  reviewed,
  submitFeedback,
  submitMessage,
  submitTradeReport,
  subscribeFiatWithdrawal,
  subscribeMessageChange,
  subscribeTradeChannel,
  tradeCommands,
  unsubscribeMessageChange,
  unsubscribeTradeChannel,
} from '../actions';
import type { TradeCommand } from '../records';
import { handleRemindTrader, makeTradeRequest } from './commands';
import { fetchFeedback, postFeedback, postTradeReport, rememberReview } from './judgements';
import { keepFollowing } from './keepFollowing';
import { getMessages, joinMessages, pullChat, refreshMessages, sendMessage } from './messages';
import { handleBuyCoinBasedOnBest, onSubscribeFiatWithdrawalChannel } from './payout';
import { getTrade, joinTrade, refreshTrade } from './trades';

/** Everything that is asked of a trade, from its opening to what people say about it afterwards. */
export function* watchTrade() {
  yield* on(loadTrade, endsRefresh(getTrade));
  yield* fork(keepFollowing, {
    open: subscribeTradeChannel,
    close: unsubscribeTradeChannel,
    join: joinTrade,
    catchUp: refreshTrade,
  });
  yield* on(subscribeFiatWithdrawal, onSubscribeFiatWithdrawalChannel);

  yield* on(loadFeedback, fetchFeedback);
  yield* on(submitFeedback, postFeedback);
  yield* on(reviewed, rememberReview);
  yield* on(submitTradeReport, postTradeReport);

  yield* on(loadMessage, getMessages);
  yield* on(refreshChat, endsRefresh(pullChat));
  yield* on(submitMessage, sendMessage);
  // `joinMessages` returns the function that leaves the channel, and itself forks
  // `refreshMessages` when the thread already holds messages.
  yield* fork(keepFollowing, {
    open: subscribeMessageChange,
    close: unsubscribeMessageChange,
    join: joinMessages,
    catchUp: refreshMessages,
  });

  yield* on(remindTrader, handleRemindTrader);
  // `makeTradeRequest` is called once per command at set-up, and the routine it returns runs for
  // each action. A command added to `tradeCommands` is therefore wired without a change here.
  for (const command of Object.keys(tradeCommands) as TradeCommand[])
    yield* on(tradeCommands[command], makeTradeRequest(command));

  yield* on(markWarningAsSeen, onMarkWarningAsSeen);
  yield* on(createTrade, onCreatingTrade);
  yield* on(buyCoinBasedOnBest, handleBuyCoinBasedOnBest);
}

/** Each action has a run of its own. What one of them throws is reported and ends no other: a trade goes on. */
function on<Payload>(creator: ActionCreator<never[], Payload>, routine: (action: Action<Payload>) => Generator) {
  // `takeEvery` cancels no earlier run: two messages submitted quickly are sent side by side, and
  // either may finish first.
  return takeEvery(creator.type, function* (action) {
    // The try has to be inside the worker. An error leaving a forked run would abort `watchTrade`
    // and cancel its other watchers with it.
    try {
      yield* routine(action as Action<Payload>);
    } catch (bug) {
      // No action is put here, so a routine must put its own failure for the screen to show, as
      // `getMessages` does with `loadMessageError`.
      reportError(bug);
    }
  });
}
