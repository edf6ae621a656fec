import { call, fork, take } from 'typed-redux-saga';
import { socketClient } from './socketClient';
import { type Subscription, subscribe } from './subscribe';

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
