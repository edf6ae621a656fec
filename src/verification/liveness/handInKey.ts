import { call } from 'typed-redux-saga';
import { askUntilAnswered, mayHaveBeenDone } from '@/core/http';
import type { CurrentVerificationAnswer } from './records';

/**
 * Hands in the key of an outside check. Nobody shows their face twice because an answer got lost: as soon as the line is
 * back, the exchange says whether it has the key.
 */
export function* handInKey(key: string, send: () => Promise<unknown>, ask: () => Promise<CurrentVerificationAnswer>) {
  try {
    yield* call(send);
  } catch (error) {
    if (!mayHaveBeenDone(error)) throw error;
    const { verification } = yield* askUntilAnswered(function* () {
      return yield* call(ask);
    });
    if (verification?.identity_access_key !== key) yield* call(send); // it never arrived; a key counts only once
  }
}
