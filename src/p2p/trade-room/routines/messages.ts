import { call, put, select } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { ApiError, askUntilAnswered, get, mayHaveBeenDone, post } from '@/core/http';
import { selectUserId } from '@/core/session';
import { type SocketMessage, subscribe } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/ui/toast';
import {
  insertNewMessage,
  type loadMessage,
  loadMessageError,
  loadMessageSuccess,
  sendMessageError,
  type submitMessage,
} from '../actions';
import type { OwnMessage, TradeMessage } from '../records';
import { selectTradeThread } from '../state/messages';
import { messageOf } from './messageOf';

function* askForMessages(trade_ref: string): Generator<unknown, TradeMessage[]> {
  const { messages } = yield* call(get<{ messages: TradeMessage[] }>, '/api/v1/messages', { trade_ref });
  return messages;
}

export function* getMessages({ payload: trade_ref }: ActionOf<typeof loadMessage>) {
  try {
    yield* put(loadMessageSuccess({ trade_ref, messages: yield* askForMessages(trade_ref) }));
  } catch (error) {
    yield* put(loadMessageError({ trade_ref, error: error as Error }));
    if (!(error instanceof ApiError)) throw error;
  }
}

/** Loads what was written while nobody listened; the messages that are shown stay until then. */
export function* refreshMessages(trade_ref: string) {
  try {
    yield* put(loadMessageSuccess({ trade_ref, messages: yield* askForMessages(trade_ref) }));
  } catch (error) {
    reportError(error, { ref: trade_ref });
  }
}

export function* sendMessage({ payload }: ActionOf<typeof submitMessage>) {
  const { trade_ref } = payload;
  const before = (yield* select(selectTradeThread(trade_ref))).messages ?? [];
  try {
    const message = yield* call(post<TradeMessage>, '/api/v1/messages', payload);
    yield* put(insertNewMessage({ ...message, trade_ref }));
  } catch (error) {
    if (mayHaveBeenDone(error) && (yield* hasArrived(payload, before))) return;
    noticeError(messageOf(error));
    yield* put(sendMessageError({ trade_ref, ...('content' in payload && { content: payload.content }) }));
    if (!(error instanceof ApiError)) throw error;
  }
}

/** The answer got lost: whether the message did too is seen by what the trade's chat holds now. */
function* hasArrived(sent: OwnMessage, before: TradeMessage[]) {
  const { trade_ref } = sent;
  const userId = yield* select(selectUserId);
  const messages = yield* askUntilAnswered(() => askForMessages(trade_ref));
  const arrived = messages.find(
    ({ id, user_id, content, attachment_full_url }) =>
      user_id === userId &&
      ('content' in sent ? content === sent.content : attachment_full_url === sent.file_url) &&
      !before.some(known => known.id === id),
  );
  if (arrived) yield* put(insertNewMessage({ ...arrived, trade_ref }));
  return arrived !== undefined;
}

/** Hears of every new message of a trade until the returned function is called. */
export function* joinMessages(ref: string) {
  const channel = `${yield* select(selectUserId)}:trade_messages_${ref}`;
  return yield* subscribe({ channel, event: 'created', callback: handleNewMessage });
}

function* handleNewMessage({ channel, event, ...message }: SocketMessage<TradeMessage & { trade_ref: string }>) {
  yield* put(insertNewMessage(message));
}
