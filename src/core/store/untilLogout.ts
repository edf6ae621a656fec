import { call, race, take } from 'typed-redux-saga';
import type { Routine } from './feature';
import { REINITIALIZE } from './slice';

/**
 * For a routine that loads what belongs to the signed-in user. At logout everything that it has under way ends, and it
 * begins anew: an answer that comes later must not reach the next user.
 */
export const untilLogout = (routine: Routine): Routine =>
  function* () {
    for (let isOver = false; !isOver; ) {
      const { left } = yield* race({ work: call(routine), left: take(REINITIALIZE) });
      isOver = !left;
    }
  };
