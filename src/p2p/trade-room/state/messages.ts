import { defineSlice, type RootState, throttleTimeNormal } from '@/core/store';
import {
  insertNewMessage,
  loadMessage,
  loadMessageError,
  loadMessageSuccess,
  messageSent,
  messagesRead,
  sendMessageError,
  submitMessage,
} from '../actions';
import type { OwnMessage, TradeMessage } from '../records';

/** Something the reader wrote that is not part of the chat yet. */
export interface OutgoingMessage {
  message: OwnMessage;
  /** It was not sent, and waits to be sent again. */
  hasFailed: boolean;
}

export interface TradeThread {
  fetchLoading?: boolean;
  fetchError?: string | null;
  sending?: boolean;
  messages?: TradeMessage[];
  outgoing?: OutgoingMessage[];
  /** The id of the last message that the reader has seen. */
  lastRead?: number;
}

type Threads = Record<string, TradeThread | undefined>;

const change = (state: Threads, ref: string, next: TradeThread) => ({ ...state, [ref]: { ...state[ref], ...next } });

/** A message that was sent comes as the answer and as news. */
const withMessage = (known: TradeMessage[] = [], message: TradeMessage) =>
  message.id !== undefined && known.some(({ id }) => id === message.id) ? known : [...known, message];

const without = (thread: TradeThread | undefined, message: OwnMessage) =>
  thread?.outgoing?.filter(one => one.message !== message) ?? [];

/** What the two people of each trade write, by the trade's ref. */
export const tradeMessagesSlice = defineSlice({
  key: 'tradeMessages',
  initial: {} as Threads,
  on: on => {
    on(loadMessage, (state, ref) => change(state, ref, { fetchLoading: true, fetchError: null, messages: [] }));
    on(loadMessageSuccess, (state, { trade_ref, messages }) =>
      change(state, trade_ref, { fetchLoading: false, fetchError: null, messages }),
    );
    on(loadMessageError, (state, { trade_ref, error }) =>
      change(state, trade_ref, { fetchLoading: false, fetchError: error.message, messages: [] }),
    );
    on(submitMessage, (state, message) =>
      change(state, message.trade_ref, {
        sending: true,
        outgoing: [...without(state[message.trade_ref], message), { message, hasFailed: false }],
      }),
    );
    on(insertNewMessage, (state, message) =>
      change(state, message.trade_ref, {
        sending: false,
        messages: withMessage(state[message.trade_ref]?.messages, message),
      }),
    );
    on(messageSent, (state, message) =>
      change(state, message.trade_ref, { outgoing: without(state[message.trade_ref], message) }),
    );
    on(sendMessageError, (state, message) =>
      change(state, message.trade_ref, {
        sending: false,
        outgoing: [...without(state[message.trade_ref], message), { message, hasFailed: true }],
      }),
    );
    on(messagesRead, (state, ref) =>
      change(state, ref, { lastRead: state[ref]?.messages?.at(-1)?.id ?? state[ref]?.lastRead }),
    );
  },
  resetAtLogout: true,
  // After a restart, nothing counts as news that was read before. What people wrote stays off the device.
  persist: {
    throttle: throttleTimeNormal,
    write: threads =>
      Object.fromEntries(Object.entries(threads).map(([ref, thread]) => [ref, { lastRead: thread?.lastRead }])),
  },
});

const none: TradeThread = {};
export const selectTradeThread = (ref?: string) => (state: RootState) =>
  tradeMessagesSlice.select(state)[ref ?? ''] ?? none;

/** How much others have written since the reader last looked. */
export const selectUnreadMessagesCount = (ref: string, userId?: number) => (state: RootState) => {
  const { messages = [], lastRead = 0 } = selectTradeThread(ref)(state);
  return messages.filter(({ id = 0, user_id }) => id > lastRead && user_id !== userId).length;
};
