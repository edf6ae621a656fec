import { select, take } from 'typed-redux-saga';
import { selectUserId } from '@/core/session';
import { type SocketMessage, subscribe } from '@/core/socket';
import type { AmmPosition } from './records';

/** Hears of each of the user's positions that changes. The function that it gives ends that. */
export const joinPositions = function* (hear: (position: AmmPosition) => Generator) {
  const channel = `${yield* select(selectUserId)}:amm_positions`;
  return yield* subscribe<AmmPosition>({
    channel,
    event: 'update',
    callback: ({ channel: _, event, ...position }: SocketMessage<AmmPosition>) => hear(position as AmmPosition),
  });
};

/** The same until the routine is cancelled. */
export function* followPositions(hear: (position: AmmPosition) => Generator) {
  const release = yield* joinPositions(hear);
  try {
    yield* take(() => false);
  } finally {
    release();
  }
}
