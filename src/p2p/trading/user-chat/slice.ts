/*
 * Keeps one thread per partner, keyed by username. Loading, arriving and sending actions all go
 * through change, which applies a step of the shared thread logic to the one thread concerned.
 * Selectors read a thread by the same name.
 */
import { defineSlice, type RootState } from '@/core/store';
import { arrived, loaded, loading, notLoaded, notSent, sent, type Thread, underWay } from '../chat/conversation/thread';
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

type Threads = Record<string, UserThread | undefined>;

/**
 * One shared object, so that selecting an unknown user gives the same reference each time and
 * causes no needless rendering.
 */
const none: UserThread = {};
/**
 * Merges the result of next over the old thread, so fields it leaves out stay. That is how
 * loadMessageEndpoint outlives loadMessageSuccess.
 */
const change = (state: Threads, username: string, next: (thread: UserThread) => UserThread) => {
  const thread = state[username] ?? none;
  return { ...state, [username]: { ...thread, ...next(thread) } };
};

/** What the user and others write to each other, by the other one's name. */
export const liveChatSlice = defineSlice({
  key: 'liveChat',
  initial: {} as Threads,
  on: on => {
    // The endpoint is written even when undefined, so loading without one returns the thread to
    // the default path.
    on(loadMessage, (state, { receiverUsername, loadMessageEndpoint }) =>
      change(state, receiverUsername, () => ({ ...loading(), loadMessageEndpoint })),
    );
    on(loadMessageSuccess, (state, { receiverUsername, messages }) =>
      change(state, receiverUsername, () => loaded(messages)),
    );
    on(loadMessageError, (state, { receiverUsername, error }) =>
      change(state, receiverUsername, () => notLoaded(error.message)),
    );
    on(insertNewMessage, (state, { receiverUsername, message }) =>
      change(state, receiverUsername, thread => arrived(thread, message)),
    );
    // Messages being sent name the partner in receiver_username, the other actions in
    // receiverUsername; both lead to the same key.
    on(submitMessage, (state, message) =>
      change(state, message.receiver_username, thread => underWay(thread, message)),
    );
    on(messageSent, (state, message) => change(state, message.receiver_username, thread => sent(thread, message)));
    on(sendMessageError, (state, message) =>
      change(state, message.receiver_username, thread => notSent(thread, message)),
    );
  },
  resetAtLogout: true,
});

export const selectUserThread = (username: string) => (state: RootState) =>
  liveChatSlice.select(state)[username] ?? none;
