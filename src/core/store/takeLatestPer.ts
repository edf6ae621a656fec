import type { Task } from 'redux-saga';
import { cancel, fork, take } from 'typed-redux-saga';
import type { Action, ActionCreator } from './action';

/**
 * Like `takeLatest` for several records at once, such as two lists of a page: for each, the last question counts, whichever
 * answer comes last.
 */
export const takeLatestPer = <Args extends unknown[], Payload>(
  asked: ActionCreator<Args, Payload>,
  keyOf: (payload: Payload) => unknown,
  load: (action: Action<Payload>) => Generator,
) =>
  fork(function* () {
    const underWay = new Map<unknown, Task>();
    for (;;) {
      const action = (yield* take(asked.type)) as Action<Payload>;
      const key = keyOf(action.payload);
      const earlier = underWay.get(key);
      if (earlier) yield* cancel(earlier);
      underWay.set(key, yield* fork(load, action));
    }
  });
