import { action } from '@/core/store/action';
import type { TradeMessage } from '../../trade-room/records';
import type { MessageToUser } from './records';

const type = (name: string) => `vantorix/LiveChat/${name}`;

type WithUser = { receiverUsername: string };

interface LoadMessage extends WithUser {
  page?: number;
  perPage?: number;
  /** Where the messages are, when not in the users' own chat. */
  loadMessageEndpoint?: string;
}
export const loadMessage = action<LoadMessage>(type('LOAD_MESSAGE'));
export const loadMessageSuccess = action<WithUser & { messages: TradeMessage[] }>(type('LOAD_MESSAGE_SUCCESS'));
export const loadMessageError = action<WithUser & { error: { message: string } }>(type('LOAD_MESSAGE_ERROR'));
export const submitMessage = action<MessageToUser>(type('SUBMIT_MESSAGE'));
export const insertNewMessage = action<WithUser & { message: TradeMessage }>(type('INSERT_NEW_MESSAGE'));
/** The servers have this message. */
export const messageSent = action<MessageToUser>(type('SUBMIT_MESSAGE_SUCCESS'));
/** What was not sent comes back, so that nobody has to write it again. */
export const sendMessageError = action<MessageToUser>(type('SUBMIT_MESSAGE_ERROR'));
export const subscribeMessageChange = action<WithUser>(type('SUBSCRIBE_MESSAGE_CHANGE'));
export const unsubscribeMessageChange = action<WithUser>(type('UNSUBSCRIBE_MESSAGE_CHANGE'));
