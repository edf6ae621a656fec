import { action } from '@/core/store/action';
import type { SocketMessage } from './records';

const type = (name: string) => `vantorix/Utils/Socket/${name}`;

/** The first subscription to an event name: from now on its messages are taken. */
export const socketMessageStartListen = action<{ eventFullName: string; callbackUid: string }>(
  type('SOCKET_MESSAGE_START_LISTEN'),
);
/** A message that did not come over the connection, but is to be treated as if it had. */
export const socketMessageReceived = action<{ eventFullName: string; data: SocketMessage }>(
  type('SOCKET_MESSAGE_RECEIVED'),
);
/**
 * Messages may have been missed: the connection was lost for a while, or the phone app was in the background. Whoever
 * shows something that only messages keep up to date loads it anew; screens do it with `useMissedMessages`.
 */
export const messagesMissed = action(type('MESSAGES_MISSED'));
/**
 * The first connection of the app run stands, soon after it was asked for. What was loaded just before may have changed
 * unheard: whoever follows a single record looks at it once more, lists need not.
 */
export const firstConnected = action(type('FIRST_CONNECTED'));
