import { action } from '@/core/store/action';
import type {
  OwnMessage,
  RemindChannel,
  SourceOfMoney,
  TradeCommand,
  TradeFeedback,
  TradeFiatWithdrawal,
  TradeMessage,
  TradeWithRole,
} from './records';

// The trade as a whole
const trade = (name: string) => `vantorix/Trade/${name}`;

interface LoadTrade {
  ref: string;
  /** Without a sign of loading, and without leaving the coin that is open. */
  silent?: boolean;
  from_list?: unknown;
  /** The phone's screen that was pulled down for it. */
  refreshingScreen?: string;
}
/** Loads a trade and makes it the one that the trade page shows. */
export const loadTrade = action<LoadTrade>(trade('LOAD_TRADE'));
export const loadTradeSuccess = action<TradeWithRole>(trade('LOAD_TRADE_SUCCESS'));
export const loadTradeError = action<{ ref: string; error: unknown }>(trade('LOAD_TRADE_ERROR'));
/** Asks which trades of the reader are open. */
export const loadOpenTrades = action(trade('LOAD_OPEN_TRADES'));
/** By their refs. */
export const loadOpenTradesSuccess = action<string[]>(trade('LOAD_OPEN_TRADES_SUCCESS'));
/** The servers did not say how this trade stands: what is known of it stays, and may be old until they do. */
export const tradeMayBeOld = action<string>(trade('TRADE_MAY_BE_OLD'));
/** Follows a trade live, by its ref. Each screen that does so says when it stops. */
export const subscribeTradeChannel = action<string>(trade('SUBSCRIBE_TRADE_CHANNEL'));
/** One screen no longer follows this trade; without a ref all stop. */
export const unsubscribeTradeChannel = action<string | undefined>(trade('UNSUBSCRIBE_TRADE_CHANNEL'));
/** Follows how the seller of the trade that is shown is paid. */
export const subscribeFiatWithdrawal = action(trade('SUBSCRIBE_FIAT_WITHDRAWAL'));
export const unsubscribeFiatWithdrawal = action(trade('UNSUBSCRIBE_FIAT_WITHDRAWAL'));
export const updateFiatWithdrawal = action<TradeFiatWithdrawal & { ref: string }>(trade('UPDATE_FIAT_WITHDRAWAL'));
/** Goes on from money that was just bought to the coin that it was meant for. */
export const buyCoinBasedOnBest = action<{ ref: string } & Record<string, unknown>>(trade('BUY_COIN_BASED_ON_BEST'));
export const setAskQuickBuyDialogData = action<{ isOpened: boolean } & Record<string, unknown>>(
  trade('SET_ASK_QUICK_BUY_DIALOG_DATA'),
);
/** The device knows that the reader has agreed to the terms of this trade. */
export const termsRecalled = action<string>(trade('TERMS_RECALLED'));
/** For the trade that is shown. */
export const setIsTermsOfTradeConfirmed = action<boolean>(trade('SET_IS_TERMS_OF_TRADE_CONFIRMED'));
/** Whoever is asked for it has written down how much they will send, and with which message. */
export const paymentConfirmed = action<string>(trade('PAYMENT_CONFIRMED'));

// What the two people can do
const functions = (name: string) => trade(`TradeFunctions/${name}`);

type OnTrade = { ref: string };
export const markTradeAsPaid = action<OnTrade>(functions('MARK_TRADE_AS_PAID'));
export const cancelTrade = action<OnTrade & { source_of_money?: SourceOfMoney }>(functions('CANCEL_TRADE'));
export const pickTrade = action<OnTrade>(functions('PICK_TRADE'));
export const unpickTrade = action<OnTrade>(functions('UNPICK_TRADE'));
export const reopenTrade = action<OnTrade>(functions('REOPEN_TRADE'));
export const releaseTrade = action<OnTrade>(functions('RELEASE_TRADE'));
export const disputeTrade = action<OnTrade & { reason: string }>(functions('DISPUTE_TRADE'));
export const startTrade = action<OnTrade>(functions('TRY_START_TRADE'));
/** The same by the server's words. */
export const tradeCommands = {
  mark_as_paid: markTradeAsPaid,
  cancel: cancelTrade,
  pick: pickTrade,
  unpick: unpickTrade,
  reopen: reopenTrade,
  release: releaseTrade,
  dispute: disputeTrade,
  try_start: startTrade,
} satisfies Record<TradeCommand, unknown>;
/** The server has carried the command out. */
export const requestChangeStatusSuccess = action<OnTrade & { command: TradeCommand }>(
  functions('CHANGE_STATUS_SUCCESS'),
);
/** The server has not carried it out, and `message` says why. */
export const changeStatusError = action<OnTrade & { command: TradeCommand; message: string }>(
  functions('CHANGE_STATUS_ERROR'),
);
export const remindTrader = action<OnTrade & { channel: RemindChannel }>(functions('REMIND_TRADER'));
export const remindTraderSuccess = action<OnTrade>(functions('REMIND_TRADER_SUCCESS'));
export const remindTraderError = action<OnTrade & { message: string }>(functions('REMIND_TRADER_ERROR'));

// What they write to each other; a payload that is a text is the trade's ref
const message = (name: string) => trade(`TradeMessage/${name}`);

export const loadMessage = action<string>(message('LOAD_MESSAGE'));
export const loadMessageSuccess = action<{ trade_ref: string; messages: TradeMessage[] }>(
  message('LOAD_MESSAGE_SUCCESS'),
);
export const loadMessageError = action<{ trade_ref: string; error: { message?: string } }>(
  message('LOAD_MESSAGE_ERROR'),
);
export const submitMessage = action<OwnMessage>(message('SUBMIT_MESSAGE'));
export const insertNewMessage = action<TradeMessage & { trade_ref: string }>(message('INSERT_NEW_MESSAGE'));
/** The servers have this message. */
export const messageSent = action<OwnMessage>(message('SUBMIT_MESSAGE_SUCCESS'));
/** What was not sent comes back, so that nobody has to write it again. */
export const sendMessageError = action<OwnMessage>(message('SUBMIT_MESSAGE_ERROR'));
/** Asks for the messages of a trade and for how it stands, while both stay on screen. */
export const refreshChat = action<{ ref: string; refreshingScreen: string }>(message('REFRESH_CHAT'));
/** The reader has the messages of this trade before their eyes. */
export const messagesRead = action<string>(message('MESSAGES_READ'));
export const subscribeMessageChange = action<string>(message('SUBSCRIBE_MESSAGE_CHANGE'));
export const unsubscribeMessageChange = action<string>(message('UNSUBSCRIBE_MESSAGE_CHANGE'));

// What they say about each other, to everybody or to the exchange
const feedback = (name: string) => trade(`TradeFeedback/${name}`);

type OfTrade = { trade_ref: string };
export const loadFeedback = action<OfTrade>(feedback('LOAD_FEEDBACK'));
export const loadFeedbackSuccess = action<OfTrade & { feedback: TradeFeedback | null }>(
  feedback('LOAD_FEEDBACK_SUCCESS'),
);
export const loadFeedbackError = action<OfTrade & { error: unknown }>(feedback('LOAD_FEEDBACK_ERROR'));
export const submitFeedback = action<OfTrade & Pick<TradeFeedback, 'score' | 'feedback_content'>>(
  feedback('SUBMIT_FEEDBACK'),
);
export const submitFeedbackSuccess = action<OfTrade & { feedback: TradeFeedback }>(feedback('SUBMIT_FEEDBACK_SUCCESS'));
export const submitFeedbackError = action<OfTrade & { error: { message?: string } }>(feedback('SUBMIT_FEEDBACK_ERROR'));
/** Somebody is happy: ask whether they tell others in the store of their phone. */
export const askForAppReview = action(feedback('ASK_FOR_APP_REVIEW'));
/** They were asked; not again. */
export const reviewed = action(feedback('REVIEWED'));

export const submitTradeReport = action<OnTrade & { reason: string }>(feedback('SUBMIT_TRADE_REPORT'));
export const submitTradeReportSuccess = action<OnTrade & Record<string, unknown>>(
  feedback('SUBMIT_TRADE_REPORT_SUCCESS'),
);
export const submitTradeReportError = action<OnTrade & { error: { message?: string } }>(
  feedback('SUBMIT_TRADE_REPORT_ERROR'),
);
