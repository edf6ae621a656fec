import { call, fork, put, take } from 'typed-redux-saga';
import { socketMessageStartListen } from './actions';
import { calculateEventFullName, type SocketMessage } from './records';
import { SocketCallbackRegistry } from './SocketCallbackRegistry';
import { socketClient } from './socketClient';

interface Subscription<Facts> {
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

/**
 * Looks at something once more when the service has said that this app is in its room: between the first look and that
 * moment it may have changed unheard. To be forked after the subscription. Without a connection nothing happens now: one
 * that comes about makes everybody catch up.
 */
export function* lookWhenJoined(look: () => Generator) {
  if (!socketClient.isLive()) return;
  yield* call(socketClient.joined);
  yield* look();
}

/**
 * Follows one event of a channel until an action comes, or the routine is cancelled:
 *
 *     yield* hearUntil(closeTrade, { channel: `${id}:trade_${ref}`, event: 'update', callback: tradeChanged });
 *
 * `look` is for a single record, see `lookWhenJoined`.
 */
export function* hearUntil<Facts = Record<string, unknown>>(
  end: Parameters<typeof take>[0],
  subscription: Subscription<Facts>,
  look?: () => Generator,
) {
  const release = yield* subscribe(subscription);
  const looking = look && (yield* fork(lookWhenJoined, look));
  try {
    yield* take(end);
  } finally {
    looking?.cancel();
    release();
  }
}
