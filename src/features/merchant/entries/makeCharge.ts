import { call, select } from 'typed-redux-saga';
import { post, postOnce } from '@/core/http';
import { selectIsLoggedIn } from '@/core/session';

/**
 * Has a charge made, which its payer then finds under its ref. The servers keep their answer for whoever is signed in.
 * A stranger's can get lost: that charge runs out, and nobody has paid it.
 */
export function* makeCharge<Answer>(path: string, wanted: object): Generator<unknown, Answer> {
  const isLoggedIn = yield* select(selectIsLoggedIn);
  return isLoggedIn ? yield* postOnce<Answer>(path, wanted) : yield* call(post<Answer>, path, wanted);
}
