/*
 * Carries out what the chat view asks for: it loads and sends messages, follows the open chat live
 * and tells the servers what was read. The loading, sending and joining come from the shared
 * conversation, which is given this chat's selector and actions. Results go back to the store as
 * actions.
 */
import { call, fork, put, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { post } from '@/core/http';
import { keepFollowing } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import { betweenUsers } from '@/features/p2p/chat/conversation/betweenUsers';
import { conversation } from '@/features/p2p/chat/conversation/conversation';
import type { TradeMessage } from '@/features/p2p/trade-room/records';
import { friendName } from '../friendName';
import { OPERATOR } from '../records';
import {
  chatMessageSent,
  insertNewChatMessage,
  loadChatMessages,
  loadChatMessagesError,
  loadChatMessagesSuccess,
  markAsRead,
  markAsReadSuccess,
  sendChatMessageError,
  submitChatMessage,
  subscribeToChatMessages,
  unsubscribeFromChatMessages,
} from './actions';
import { chatOf, selectChat } from './slice';

/** The operator writes here as anybody does, under the name by which the list knows them. */
const signed = (message: TradeMessage): TradeMessage =>
  message.sender_name === OPERATOR ? { ...message, sender_name: friendName(OPERATOR), is_moderator: false } : message;

/**
 * The parts common to chats between users come first, so what is named below takes precedence over
 * them.
 */
const distributorChat = conversation({
  ...betweenUsers,
  // Takes the name first and the state later, and gives the chat in the form of a thread, not as
  // the slice stores it.
  selectThread: username => state => chatOf(selectChat(username)(state)),
  // Loaded and live messages both pass through signed, so the operator has one name in the chat,
  // however a message came.
  loaded: (mlmUsername, chatMessages) =>
    loadChatMessagesSuccess({ mlmUsername, chatMessages: chatMessages.map(signed) }),
  notLoaded: (mlmUsername, error) => loadChatMessagesError({ mlmUsername, error }),
  arrived: (mlmUsername, chatMessage) => insertNewChatMessage({ mlmUsername, chatMessage: signed(chatMessage) }),
  sent: chatMessageSent,
  notSent: sendChatMessageError,
});

/** What distributors write to each other. */
export function* watchChatMessages() {
  // Only the name is handed on, as it is all that the conversation needs to know which chat is
  // meant.
  yield* takeEvery(loadChatMessages, ({ payload }) => distributorChat.load(payload.mlmUsername));
  yield* takeEvery(submitChatMessage, ({ payload }) => distributorChat.send(payload));
  yield* takeEvery(markAsRead, tellRead);
  yield* fork(keepFollowing, {
    open: subscribeToChatMessages,
    close: unsubscribeFromChatMessages,
    // The name tells one followed chat from another, for the action that opens it as for the one
    // that closes it.
    refOf: ({ mlmUsername }: { mlmUsername: string }) => mlmUsername,
    join: distributorChat.join,
    catchUp: distributorChat.refresh,
  });
}

/**
 * The success is put only after the servers have answered, so a failed request leaves the unread
 * mark in the list. The error is caught here because an uncaught one would end the whole watcher.
 */
function* tellRead({ payload: { mlmUsername } }: ActionOf<typeof markAsRead>) {
  try {
    yield* call(post, '/api/v1/messages/mark_as_read', { receiver_username: mlmUsername });
    yield* put(markAsReadSuccess({ mlmUsername }));
  } catch (error) {
    reportError(error); // it counts as unread until it is opened again
  }
}
