/*
 * Connects the actions of a trade to the routines that carry them out. Every watcher is forked, so
 * the setup runs through to its end while they go on listening, and cancelling `watchTrade` stops
 * them all. The choice of watcher decides what a repeated action does: it runs alongside the
 * first, replaces it, or is dropped.
 */
import { fork, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { keepFollowing } from '@/core/socket';
import { createTrade, createTradeSuccess } from '../../opening/page/actions';
import { onCreatingTrade } from '../../opening/page/feature';
import { markWarningAsSeen } from '../../opening/warnings/actions';
import { onMarkWarningAsSeen } from '../../opening/warnings/feature';
import {
  buyCoinBasedOnBest,
  loadFeedback,
  loadMessage,
  loadOpenTrades,
  loadTrade,
  refreshChat,
  remindTrader,
  reviewed,
  setIsTermsOfTradeConfirmed,
  submitFeedback,
  submitMessage,
  submitTradeReport,
  subscribeFiatWithdrawal,
  subscribeMessageChange,
  subscribeTradeChannel,
  tradeCommands,
  tradeMayBeOld,
  unsubscribeMessageChange,
  unsubscribeTradeChannel,
} from '../actions';
import { fetchOpenTrades } from '../open-trades/routine';
import type { TradeCommand } from '../records';
import { keepConfirmedTerms, keepTermsOfOpened } from './agreedTerms';
import { handleRemindTrader, makeTradeRequest } from './commands';
import { fetchFeedback, postFeedback, postTradeReport, rememberReview } from './judgements';
import { pullChat, tradeChat } from './messages';
import { handleBuyCoinBasedOnBest, onSubscribeFiatWithdrawalChannel } from './payout';
import { askAgain, getTrade, joinTrade, refreshTrade } from './trades';

/** Everything that is asked of a trade, from its opening to what people say about it afterwards. */
export function* watchTrade() {
  yield* takeEvery(loadTrade, endsRefresh(getTrade));
  // Several trades may be old at once, so each action gets its own run; `askAgain` itself drops a
  // ref that is already being asked for.
  yield* takeEvery(tradeMayBeOld, askAgain);
  // A newer request cancels the one before, so an older list can't arrive last and overwrite it.
  yield* takeLatest(loadOpenTrades, fetchOpenTrades);
  // Trades are followed between the open and close actions: `joinTrade` listens to the socket, and
  // `refreshTrade` fetches what may have been missed.
  yield* fork(keepFollowing, {
    open: subscribeTradeChannel,
    close: unsubscribeTradeChannel,
    join: joinTrade,
    catchUp: refreshTrade,
  });
  yield* takeEvery(setIsTermsOfTradeConfirmed, keepConfirmedTerms);
  yield* takeEvery(createTradeSuccess, keepTermsOfOpened);
  yield* takeEvery(subscribeFiatWithdrawal, onSubscribeFiatWithdrawalChannel);

  yield* takeEvery(loadFeedback, fetchFeedback);
  yield* takeEvery(submitFeedback, postFeedback);
  yield* takeEvery(reviewed, rememberReview);
  yield* takeEvery(submitTradeReport, postTradeReport);

  yield* takeEvery(loadMessage, ({ payload }) => tradeChat.load(payload));
  yield* takeEvery(refreshChat, endsRefresh(pullChat));
  yield* takeEvery(submitMessage, ({ payload }) => tradeChat.send(payload));
  // The same following for chats, with its own pair of actions, so a chat can be closed while its
  // trade is still followed.
  yield* fork(keepFollowing, {
    open: subscribeMessageChange,
    close: unsubscribeMessageChange,
    join: tradeChat.join,
    catchUp: tradeChat.refresh,
  });

  // Until one reminder is answered further ones are dropped, whichever trade they are for.
  yield* takeLeading(remindTrader, handleRemindTrader);
  // `makeTradeRequest` is called once per command here, so each command has its own set of refs
  // under way. Two quick `release` actions for one trade send one request, while `release` for two
  // trades runs side by side. Calling it anew for each action would give every run an empty set
  // and lose that protection.
  for (const command of Object.keys(tradeCommands) as TradeCommand[])
    yield* takeEvery(tradeCommands[command], makeTradeRequest(command));

  yield* takeEvery(markWarningAsSeen, onMarkWarningAsSeen);
  // A second tap while a trade is being created is ignored and does not start another one.
  yield* takeLeading(createTrade, onCreatingTrade);
  yield* takeEvery(buyCoinBasedOnBest, handleBuyCoinBasedOnBest);
}
