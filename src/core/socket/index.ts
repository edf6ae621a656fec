/** Live messages: a routine subscribes to what it wants to hear and is called for each message. */

export { firstConnected, messagesMissed, socketMessageReceived, socketMessageStartListen } from './actions';
export { socketCheckStatusAndRetry } from './connection';
export { hearUntil, lookWhenJoined } from './hearUntil';
export { keepFollowing } from './keepFollowing';
export { calculateEventFullName, type SocketMessage } from './records';
export { connectShell } from './shell';
export { useMissedMessages } from './slice';
export { socketClient } from './socketClient';
export { subscribe } from './subscribe';
