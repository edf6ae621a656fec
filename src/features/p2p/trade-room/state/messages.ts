import { defineSlice, type RootState, throttleTimeNormal } from '@/core/store';
import {
  arrived,
  changeThread,
  loaded,
  loading,
  notLoaded,
  notSent,
  sent,
  type Thread,
  underWay,
} from '../../chat/conversation/thread';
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
import type { OwnMessage } from '../records';

export interface TradeThread extends Thread<OwnMessage> {
  /** The id of the last message that the reader has seen. */
  lastRead?: number;
}

type Threads = Record<string, TradeThread | undefined>;

const none: TradeThread = {};

/** What the two people of each trade write, by the trade's ref. */
export const tradeMessagesSlice = defineSlice({
  key: 'tradeMessages',
  initial: {} as Threads,
  on: on => {
    on(loadMessage, (state, ref) => changeThread(state, ref, loading));
    on(loadMessageSuccess, (state, { trade_ref, messages }) => changeThread(state, trade_ref, () => loaded(messages)));
    on(loadMessageError, (state, { trade_ref, error }) =>
      changeThread(state, trade_ref, () => notLoaded(error.message)),
    );
    on(submitMessage, (state, message) => changeThread(state, message.trade_ref, thread => underWay(thread, message)));
    on(insertNewMessage, (state, message) =>
      changeThread(state, message.trade_ref, thread => arrived(thread, message)),
    );
    on(messageSent, (state, message) => changeThread(state, message.trade_ref, thread => sent(thread, message)));
    on(sendMessageError, (state, message) =>
      changeThread(state, message.trade_ref, thread => notSent(thread, message)),
    );
    on(messagesRead, (state, ref) =>
      changeThread(state, ref, ({ messages, lastRead }) => ({ lastRead: messages?.at(-1)?.id ?? lastRead })),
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

export const selectTradeThread = (ref?: string) => (state: RootState) =>
  tradeMessagesSlice.select(state)[ref ?? ''] ?? none;

/** How much others have written since the reader last looked. */
export const selectUnreadMessagesCount = (ref: string, userId?: number) => (state: RootState) => {
  const { messages = [], lastRead = 0 } = selectTradeThread(ref)(state);
  return messages.filter(({ id = 0, user_id }) => id > lastRead && user_id !== userId).length;
};
