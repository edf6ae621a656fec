import { select, take } from 'typed-redux-saga';
import { selectUserId } from '@/core/session';
import { firstConnected, messagesMissed, type SocketMessage, subscribe } from '@/core/socket';
import type { SwapOrder } from './records';

interface Following {
  /** One of the user's orders, of whatever kind, was placed or stands differently now. */
  hear: (order: SwapOrder) => Generator;
  /** Loads what may have changed unheard. */
  catchUp: () => Generator;
}

/** Hears of the user's swap orders until it is cancelled. */
export function* followSwapOrders({ hear, catchUp }: Following) {
  const release = yield* subscribe<SwapOrder>({
    channel: `${yield* select(selectUserId)}:swap_orders`,
    event: 'update',
    callback: ({ channel, event, ...order }: SocketMessage<SwapOrder>) => hear(order as SwapOrder),
  });
  try {
    for (;;) {
      yield* take([messagesMissed, firstConnected]);
      yield* catchUp();
    }
  } finally {
    release();
  }
}
