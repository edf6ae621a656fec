import type { Task } from 'redux-saga';
import { cancel, fork, takeEvery } from 'typed-redux-saga';
import type { Action, ActionCreator } from '@/core/store';

/**
 * Follows a part of the market for every page that opens, until it closes. On the phone pages lie on one another, and
 * the old one often closes when the next one is there already: it must not end the news of the other.
 */
export function* followForEachPage<Payload>(
  opened: ActionCreator<never[], Payload>,
  closed: ActionCreator,
  follow: (action: Action<Payload>) => Generator,
) {
  const pages: Task[] = [];
  yield* takeEvery(opened.type, function* (action: Action<Payload>) {
    pages.push(yield* fork(follow, action));
  });
  yield* takeEvery(closed.type, function* () {
    const oldest = pages.shift();
    if (oldest) yield* cancel(oldest);
  });
}
