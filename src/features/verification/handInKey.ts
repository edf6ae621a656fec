import { call } from 'typed-redux-saga';
import { askUntilAnswered, mayHaveBeenDone } from '@/core/http';

/**
 * Hands in the key of an outside check. Nobody shows their documents or face twice because an answer got lost: as soon as
 * the line is back, the exchange says whether it has the key.
 */
export function* handInKey<Answer>(send: () => Promise<Answer>, hasArrived: () => Promise<boolean>) {
  try {
    return yield* call(send);
  } catch (error) {
    if (!mayHaveBeenDone(error)) throw error;
    const isThere = yield* askUntilAnswered(function* () {
      return yield* call(hasArrived);
    });
    if (!isThere) return yield* call(send); // a key counts only once
  }
}
