import { select, take } from 'typed-redux-saga';
import { selectUserId } from '@/core/session';
import { type SocketMessage, subscribe } from '@/core/socket';

type Hear<Kind> = (record: Kind) => Generator;

type Channel =
  'swap_orders' | 'amm_positions' | 'earn_deposits_channel' | 'earn_withdrawals_channel' | 'fixed_lending_loans';

/** The exchange tells of each of the user's orders, or positions, that is new or changes: the whole record every time. */
export function ownNews<Kind extends object>(channel: Channel) {
  /** The function that it gives ends the news. */
  function* join(hear: Hear<Kind>) {
    return yield* subscribe<Kind>({
      channel: `${yield* select(selectUserId)}:${channel}`,
      event: 'update',
      callback: ({ channel: _, event, ...record }: SocketMessage<Kind>) => hear(record as unknown as Kind),
    });
  }
  /** The same until the routine is cancelled. */
  function* follow(hear: Hear<Kind>) {
    const release = yield* join(hear);
    try {
      yield* take(() => false);
    } finally {
      release();
    }
  }
  return { join, follow };
}
