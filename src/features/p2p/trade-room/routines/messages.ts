/*
 * Sets up the chat of a trade by handing the shared `conversation` its requests, its socket
 * channel, its selector and the actions that report each outcome. A thread is known by its trade's
 * ref throughout. `pullChat` brings both the trade and its messages up to date.
 */
import { all } from 'typed-redux-saga';
import { get, post } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { conversation } from '../../chat/conversation/conversation';
import {
  insertNewMessage,
  loadMessageError,
  loadMessageSuccess,
  messageSent,
  type refreshChat,
  sendMessageError,
} from '../actions';
import type { OwnMessage, TradeMessage } from '../records';
import { selectTradeThread } from '../state/messages';
import { refreshTrade } from './trades';

const PATH = '/api/v1/messages';

/** What the two people of a trade write to each other, by the trade's ref. */
export const tradeChat = conversation<OwnMessage>({
  ask: async trade_ref => (await get<{ messages: TradeMessage[] }>(PATH, { trade_ref })).messages,
  post: written => post<TradeMessage>(PATH, written),
  nameOf: ({ trade_ref }) => trade_ref,
  channelOf: trade_ref => `trade_messages_${trade_ref}`,
  selectThread: selectTradeThread,
  loaded: (trade_ref, messages) => loadMessageSuccess({ trade_ref, messages }),
  notLoaded: (trade_ref, error) => loadMessageError({ trade_ref, error }),
  // The ref is put in after the message's own fields, so the message is filed under the thread it
  // was heard in.
  arrived: (trade_ref, message) => insertNewMessage({ ...message, trade_ref }),
  sent: messageSent,
  notSent: sendMessageError,
});

export function* pullChat({ payload: { ref } }: ActionOf<typeof refreshChat>) {
  // Both run side by side, so a slow answer about the trade does not hold up the messages.
  yield* all([refreshTrade(ref), tradeChat.refresh(ref)]);
}
