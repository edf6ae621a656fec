import { defineSlice, type RootState } from '@/core/store';
import {
  insertNewMessage,
  loadMessage,
  loadMessageError,
  loadMessageSuccess,
  sendMessageError,
  submitMessage,
} from '../actions';
import type { TradeMessage } from '../records';

export interface TradeThread {
  fetchLoading?: boolean;
  fetchError?: string | null;
  sending?: boolean;
  messages?: TradeMessage[];
  /** A text that could not be sent: it goes back to where it was written. */
  unsent?: string;
}

type Threads = Record<string, TradeThread | undefined>;

const change = (state: Threads, ref: string, next: TradeThread) => ({ ...state, [ref]: { ...state[ref], ...next } });

/** A message that was sent comes as the answer and as news. */
const withMessage = (known: TradeMessage[] = [], message: TradeMessage) =>
  message.id !== undefined && known.some(({ id }) => id === message.id) ? known : [...known, message];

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
    on(submitMessage, (state, { trade_ref }) => change(state, trade_ref, { sending: true, unsent: undefined }));
    on(insertNewMessage, (state, message) =>
      change(state, message.trade_ref, {
        sending: false,
        messages: withMessage(state[message.trade_ref]?.messages, message),
      }),
    );
    on(sendMessageError, (state, { trade_ref, content }) =>
      change(state, trade_ref, { sending: false, unsent: content }),
    );
  },
  resetAtLogout: true,
});

const none: TradeThread = {};
export const selectTradeThread = (ref?: string) => (state: RootState) =>
  tradeMessagesSlice.select(state)[ref ?? ''] ?? none;
