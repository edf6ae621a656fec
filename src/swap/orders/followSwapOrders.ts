import { select, take } from 'typed-redux-saga';
import { selectUserId } from '@/core/session';
import { type SocketMessage, subscribe } from '@/core/socket';
import type { SwapOrder } from './records';

/** Hears of each of the user's orders, of whatever kind, that is placed or changes. The function that it gives ends that. */
export function* joinSwapOrders(hear: (order: SwapOrder) => Generator) {
  return yield* subscribe<SwapOrder>({
    channel: `${yield* select(selectUserId)}:swap_orders`,
    event: 'update',
    callback: ({ channel, event, ...order }: SocketMessage<SwapOrder>) => hear(order as SwapOrder),
  });
}

/** The same until the routine is cancelled. */
export function* followSwapOrders(hear: (order: SwapOrder) => Generator) {
  const release = yield* joinSwapOrders(hear);
  try {
    yield* take(() => false);
  } finally {
    release();
  }
}
