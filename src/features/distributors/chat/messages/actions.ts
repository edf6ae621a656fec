/*
 * The actions by which the chat view, the messages routine and the slices talk to each other. The
 * view asks to load, send, follow or mark as read, and the routine reports back with the outcome.
 * Each one names the other person, as mlmUsername or as the receiver of the message, since the
 * slice keeps its chats by that name.
 */
import { action } from '@/core/store/action';
import type { MessageToUser } from '@/features/p2p/chat/user-chat/records';
import type { TradeMessage } from '@/features/p2p/trade-room/records';

/**
 * MARK_AS_READ, for one, becomes vantorix/mlm/ChatMessage/MARK_AS_READ.
 */
const type = (name: string) => `vantorix/mlm/ChatMessage/${name}`;

/** The name of the other one. */
type WithUser = { mlmUsername: string };

export const loadChatMessages = action<WithUser>(type('LOAD_CHAT_MESSAGES'));
export const loadChatMessagesSuccess = action<WithUser & { chatMessages: TradeMessage[] }>(
  type('LOAD_CHAT_MESSAGES_SUCCESS'),
);
export const loadChatMessagesError = action<WithUser & { error: { message: string } }>(
  type('LOAD_CHAT_MESSAGES_ERROR'),
);
/**
 * This action and its two outcomes carry the whole message, so the slice can find both its chat
 * and the message in it.
 */
export const submitChatMessage = action<MessageToUser>(type('SUBMIT_CHAT_MESSAGE'));
/** The servers have this message. */
export const chatMessageSent = action<MessageToUser>(type('SUBMIT_CHAT_MESSAGE_SUCCESS'));
/** What was not sent comes back, so that nobody has to write it again. */
export const sendChatMessageError = action<MessageToUser>(type('SUBMIT_CHAT_MESSAGE_ERROR'));
/**
 * For a single message that comes live, while loadChatMessagesSuccess brings a list.
 */
export const insertNewChatMessage = action<WithUser & { chatMessage: TradeMessage }>(type('INSERT_NEW_CHAT_MESSAGE'));
export const subscribeToChatMessages = action<WithUser>(type('SUBSCRIBE_TO_CHAT_MESSAGES'));
export const unsubscribeFromChatMessages = action<WithUser>(type('UNSUBSCRIBE_FROM_CHAT_MESSAGES'));
export const markAsRead = action<WithUser>(type('MARK_AS_READ'));
/**
 * The list of conversations listens to this one as well.
 */
export const markAsReadSuccess = action<WithUser>(type('MARK_AS_READ_SUCCESS'));
