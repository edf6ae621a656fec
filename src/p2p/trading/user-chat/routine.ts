/*
 * Connects the chat between users to the shared conversation logic by telling it where to ask and
 * post, how to name a thread and which actions report results. The watcher then sends load and
 * submit actions into it, and follows a channel between subscribing and unsubscribing.
 */
import { fork, takeEvery } from 'typed-redux-saga';
import { get, post } from '@/core/http';
import { keepFollowing } from '@/core/socket';
import { getState } from '@/core/store';
import type { TradeMessage } from '../../trade-room/records';
import { conversation } from '../chat/conversation/conversation';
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
import type { MessageToUser } from './records';
import { selectUserThread } from './slice';

const PATH = '/api/v1/messages';

const userChat = conversation<MessageToUser>({
  ask: async receiver_username => {
    // The endpoint is read from the store, where the reducer has put it before takeEvery sees the
    // same loadMessage action. A thread without one uses PATH.
    const { loadMessageEndpoint = PATH } = selectUserThread(receiver_username)(getState());
    // Just the first page is asked for, so at most 100 messages are requested.
    const query = { receiver_username, page: 1, per_page: 100 };
    return (await get<{ messages: TradeMessage[] }>(loadMessageEndpoint, query)).messages;
  },
  // The endpoint only picks the address and is taken out of the body that is sent.
  post: ({ endpoint = PATH, ...written }) => post<TradeMessage>(endpoint, written),
  nameOf: ({ receiver_username }) => receiver_username,
  channelOf: username => `live_chat_${username}`,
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
  yield* takeEvery(submitMessage, ({ payload }) => userChat.send(payload));
  yield* fork(keepFollowing, {
    open: subscribeMessageChange,
    close: unsubscribeMessageChange,
    join: userChat.join,
    catchUp: userChat.refresh,
    refOf: ({ receiverUsername }: { receiverUsername: string }) => receiverUsername,
  });
}
