/*
 * Keeps one thread for each other user and moves it on with the steps shared through
 * conversation/thread. A load leads to messages or to an error, and a submitted message is under
 * way until it is sent or not sent. The handlers only pick the thread by name and leave its
 * contents to those steps.
 */
import { defineSlice, type RootState } from '@/core/store';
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
} from '../conversation/thread';
import {
  insertNewMessage,
  loadMessage,
  loadMessageError,
  loadMessageSuccess,
  messageSent,
  sendMessageError,
  submitMessage,
} from './actions';
import type { MessageToUser } from './records';

interface UserThread extends Thread<MessageToUser> {
  /** Where its messages are, when not in the users' own chat. */
  loadMessageEndpoint?: string;
}

/**
 * A name may have no thread yet, so whoever reads an entry has to allow for undefined.
 */
type Threads = Record<string, UserThread | undefined>;

/**
 * One shared object for each name without a thread. A new one on every call would look like a
 * change to useSelector, which compares by reference, and would render the chat again after each
 * action.
 */
const none: UserThread = {};

/** What the user and others write to each other, by the other one's name. */
export const liveChatSlice = defineSlice({
  key: 'liveChat',
  initial: {} as Threads,
  on: on => {
    // The endpoint is stored together with the loading state because the routine reads it from the
    // thread when it asks for the messages.
    on(loadMessage, (state, { receiverUsername, loadMessageEndpoint }) =>
      changeThread(state, receiverUsername, () => ({ ...loading(), loadMessageEndpoint })),
    );
    on(loadMessageSuccess, (state, { receiverUsername, messages }) =>
      changeThread(state, receiverUsername, () => loaded(messages)),
    );
    on(loadMessageError, (state, { receiverUsername, error }) =>
      changeThread(state, receiverUsername, () => notLoaded(error.message)),
    );
    on(insertNewMessage, (state, { receiverUsername, message }) =>
      changeThread(state, receiverUsername, thread => arrived(thread, message)),
    );
    // From here on the payload is the written message itself, so the key is its receiver_username
    // and not receiverUsername.
    on(submitMessage, (state, message) =>
      changeThread(state, message.receiver_username, thread => underWay(thread, message)),
    );
    on(messageSent, (state, message) =>
      changeThread(state, message.receiver_username, thread => sent(thread, message)),
    );
    on(sendMessageError, (state, message) =>
      changeThread(state, message.receiver_username, thread => notSent(thread, message)),
    );
  },
  resetAtLogout: true,
});

export const selectUserThread = (username: string) => (state: RootState) =>
  liveChatSlice.select(state)[username] ?? none;
