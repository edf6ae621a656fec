import { all, call, fork, put, select } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { askUntilAnswered, failureOf, get, mayHaveBeenDone, post } from '@/core/http';
import { selectUserId } from '@/core/session';
import { type SocketMessage, subscribe } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import {
  insertNewMessage,
  type loadMessage,
  loadMessageError,
  loadMessageSuccess,
  messageSent,
  type refreshChat,
  sendMessageError,
  type submitMessage,
} from '../actions';
import type { OwnMessage, TradeMessage } from '../records';
import { selectTradeThread } from '../state/messages';
import { refreshTrade } from './trades';

function* askForMessages(trade_ref: string): Generator<unknown, TradeMessage[]> {
  const { messages } = yield* call(get<{ messages: TradeMessage[] }>, '/api/v1/messages', { trade_ref });
  return messages;
}

/** Keeps what the servers hold, and after it what came by itself while they answered. */
function* keepMessages(trade_ref: string, answer: TradeMessage[]) {
  const { messages = [] } = yield* select(selectTradeThread(trade_ref));
  const newest = answer.at(-1)?.id ?? 0;
  const newer = messages.filter(({ id = 0 }) => id > newest);
  yield* put(loadMessageSuccess({ trade_ref, messages: [...answer, ...newer] }));
}

export function* getMessages({ payload: trade_ref }: ActionOf<typeof loadMessage>) {
  try {
    yield* keepMessages(trade_ref, yield* askForMessages(trade_ref));
  } catch (error) {
    yield* put(loadMessageError({ trade_ref, error: failureOf(error) }));
  }
}

/** Loads what was written while nobody listened; the messages that are shown stay until then. */
export function* refreshMessages(trade_ref: string) {
  try {
    const messages = yield* askForMessages(trade_ref);
    yield* noteArrival(trade_ref, messages);
    yield* keepMessages(trade_ref, messages);
  } catch (error) {
    reportError(error, { ref: trade_ref });
  }
}

export function* pullChat({ payload: { ref } }: ActionOf<typeof refreshChat>) {
  yield* all([refreshTrade(ref), refreshMessages(ref)]);
}

export function* sendMessage({ payload }: ActionOf<typeof submitMessage>) {
  try {
    yield* deliver(payload);
  } catch (error) {
    noticeError(failureOf(error).message);
    yield* put(sendMessageError(payload));
  }
}

function* deliver(written: OwnMessage) {
  const { trade_ref } = written;
  try {
    const message = yield* call(post<TradeMessage>, '/api/v1/messages', written);
    yield* put(messageSent(written));
    yield* put(insertNewMessage({ ...message, trade_ref }));
  } catch (error) {
    if (!mayHaveBeenDone(error) || !(yield* hasArrived(written))) throw error;
  }
}

/** The answer got lost: whether the message did too is seen by what the trade's chat holds now. */
function* hasArrived(sent: OwnMessage) {
  const { trade_ref } = sent;
  const messages = yield* askUntilAnswered(() => askForMessages(trade_ref));
  yield* noteArrival(trade_ref, messages);
  yield* keepMessages(trade_ref, messages);
  const { outgoing = [] } = yield* select(selectTradeThread(trade_ref));
  return !outgoing.some(({ message }) => message === sent);
}

/** An own message comes as the answer and as news, in any order: with the first of them it is no longer on its way. */
function* noteArrival(trade_ref: string, arrived: TradeMessage[]) {
  const userId = yield* select(selectUserId);
  const { messages = [] } = yield* select(selectTradeThread(trade_ref));
  const news = arrived.filter(({ id, user_id }) => user_id === userId && !messages.some(known => known.id === id));
  for (const message of news) {
    const { outgoing = [] } = yield* select(selectTradeThread(trade_ref));
    const sent = outgoing.find(one => !one.hasFailed && saysTheSame(one.message, message));
    if (sent) yield* put(messageSent(sent.message));
  }
}

const saysTheSame = (sent: OwnMessage, { content, attachment_full_url }: TradeMessage) =>
  'content' in sent ? sent.content === content : sent.file_url === attachment_full_url;

/** Hears of every new message of a trade until the returned function is called. */
export function* joinMessages(ref: string) {
  const channel = `${yield* select(selectUserId)}:trade_messages_${ref}`;
  const leave = yield* subscribe({ channel, event: 'created', callback: handleNewMessage });
  // What is known from an earlier visit may be old.
  const { messages } = yield* select(selectTradeThread(ref));
  if (messages) yield* fork(refreshMessages, ref);
  return leave;
}

function* handleNewMessage({ channel, event, ...message }: SocketMessage<TradeMessage & { trade_ref: string }>) {
  yield* noteArrival(message.trade_ref, [message]);
  yield* put(insertNewMessage(message));
}
