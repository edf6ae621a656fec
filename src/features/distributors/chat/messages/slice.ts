/*
 * Keeps a thread for each person the user writes with, by that person's name. The steps of a
 * thread, such as loading or sending, are shared functions. Each handler picks the chat by name
 * and lets change run the step on it. The slice stores the messages as chatMessages while the
 * steps know them as messages, so every step is translated there and back.
 */
import { defineSlice, type RootState } from '@/core/store';
import {
  arrived,
  loaded,
  loading,
  notLoaded,
  notSent,
  sent,
  type Thread,
  underWay,
} from '@/features/p2p/chat/conversation/thread';
import type { MessageToUser } from '@/features/p2p/chat/user-chat/records';
import type { TradeMessage } from '@/features/p2p/trade-room/records';
import {
  chatMessageSent,
  insertNewChatMessage,
  loadChatMessages,
  loadChatMessagesError,
  loadChatMessagesSuccess,
  sendChatMessageError,
  submitChatMessage,
} from './actions';

type Chat = Thread<MessageToUser>;
/**
 * The stored form of a thread, differing only in the name of the field for its messages.
 */
type Entry = Omit<Chat, 'messages'> & { chatMessages?: TradeMessage[] };
type Entries = Record<string, Entry | undefined>;

/**
 * One shared object, so selectChat gives the same reference each time for a chat that is not there
 * yet, and nothing renders for its sake.
 */
const none: Entry = {};
export const chatOf = ({ chatMessages: messages, ...rest }: Entry): Chat => ({ ...rest, messages });

/**
 * Runs one step on one chat and leaves the others as they are. An unknown name starts from an
 * empty chat, so nothing has to be created first.
 */
const change = (state: Entries, username: string, next: (chat: Chat) => Chat): Entries => {
  const chat = chatOf(state[username] ?? none);
  // The result of next is laid over the old chat: a field that it leaves out keeps its value, and
  // one that it gives as undefined is cleared.
  const { messages: chatMessages, ...rest } = { ...chat, ...next(chat) };
  return { ...state, [username]: { ...rest, chatMessages } };
};

/** What the user and other distributors write to each other, by the other one's name. */
export const chatMessages = defineSlice({
  key: 'chatMessages',
  initial: {} as Entries,
  on: on => {
    on(loadChatMessages, (state, { mlmUsername }) => change(state, mlmUsername, loading));
    on(loadChatMessagesSuccess, (state, { mlmUsername, chatMessages: messages }) =>
      change(state, mlmUsername, () => loaded(messages)),
    );
    on(loadChatMessagesError, (state, { mlmUsername, error }) =>
      change(state, mlmUsername, () => notLoaded(error.message)),
    );
    on(insertNewChatMessage, (state, { mlmUsername, chatMessage }) =>
      change(state, mlmUsername, chat => arrived(chat, chatMessage)),
    );
    // Own messages are filed under their receiver: one to minhanh changes the entry minhanh, the
    // same that loading fills.
    on(submitChatMessage, (state, own) => change(state, own.receiver_username, chat => underWay(chat, own)));
    on(chatMessageSent, (state, own) => change(state, own.receiver_username, chat => sent(chat, own)));
    on(sendChatMessageError, (state, own) => change(state, own.receiver_username, chat => notSent(chat, own)));
  },
  resetAtLogout: true,
});

/**
 * Calling it gives a new selector, and the entry that this selector returns is the stored one,
 * without a copy.
 */
export const selectChat = (username: string) => (state: RootState) => chatMessages.select(state)[username] ?? none;
