/*
 * Connects this chat's actions to a conversation whose threads are known by the other user's name.
 * Requests to load or send arrive as actions and are handed to userChat, which is given action
 * creators for its results; the slice stores what those carry. Following the socket runs in a fork
 * beside the two watchers.
 */
import { fork, takeEvery } from 'typed-redux-saga';
import { keepFollowing } from '@/core/socket';
import { getState } from '@/core/store';
import { betweenUsers } from '../conversation/betweenUsers';
import { conversation } from '../conversation/conversation';
import {
  insertNewMessage,
  loadMessage,
  loadMessageError,
  loadMessageSuccess,
  messageSent,
  sendMessageError,
  submitMessage,
  subscribeMessageChange,
  unsubscribeMessageChange,
} from './actions';
import { selectUserThread } from './slice';

const userChat = conversation({
  ...betweenUsers,
  // Stands after the spread so that it replaces the ask of betweenUsers. The endpoint comes from
  // the thread, where the reducer has put it by now: redux-saga sees an action only after the
  // reducers have.
  ask: username => betweenUsers.ask(username, selectUserThread(username)(getState()).loadMessageEndpoint),
  selectThread: selectUserThread,
  loaded: (receiverUsername, messages) => loadMessageSuccess({ receiverUsername, messages }),
  notLoaded: (receiverUsername, error) => loadMessageError({ receiverUsername, error }),
  arrived: (receiverUsername, message) => insertNewMessage({ receiverUsername, message }),
  sent: messageSent,
  notSent: sendMessageError,
});

/** What users write to each other outside of any trade. */
export function* watchLiveChat() {
  yield* takeEvery(loadMessage, ({ payload }) => userChat.load(payload.receiverUsername));
  // takeEvery starts a task for each message without waiting for the one before, so the order in
  // which they go out rests on userChat.send.
  yield* takeEvery(submitMessage, ({ payload }) => userChat.send(payload));
  yield* fork(keepFollowing, {
    open: subscribeMessageChange,
    close: unsubscribeMessageChange,
    join: userChat.join,
    catchUp: userChat.refresh,
    refOf: ({ receiverUsername }: { receiverUsername: string }) => receiverUsername,
  });
}
