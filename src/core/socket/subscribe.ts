import { put } from 'typed-redux-saga';
import { socketMessageStartListen } from './actions';
import { calculateEventFullName, type SocketMessage } from './records';
import { SocketCallbackRegistry } from './SocketCallbackRegistry';
import { socketClient } from './socketClient';

export interface Subscription<Facts> {
  channel: string;
  event: string;
  /** A routine that takes each message; the market channels need none, their messages go into the pool. */
  callback?: (message: SocketMessage<Facts>) => unknown;
}

/** Follows one event of a channel until the returned function is called. Where an action ends it, see `hearUntil`. */
export function* subscribe<Facts = Record<string, unknown>>({ channel, event, callback }: Subscription<Facts>) {
  const eventFullName = calculateEventFullName(channel, event);
  const callbackUid = SocketCallbackRegistry.add({
    eventFullName,
    callback: callback as ((message: SocketMessage) => unknown) | undefined,
  });
  if (socketClient.subscribe(channel, event)) yield* put(socketMessageStartListen({ eventFullName, callbackUid }));

  return () => {
    if (!SocketCallbackRegistry.hasCallback({ eventFullName, callbackUid })) return; // released before
    SocketCallbackRegistry.remove({ eventFullName, uid: callbackUid });
    socketClient.unsubscribe(channel, event);
  };
}
