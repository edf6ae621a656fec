import { buffers, type Task } from 'redux-saga';
import { actionChannel, call, cancel, fork, race, take } from 'typed-redux-saga';
import type { Action, ActionCreator } from '@/core/store';

type Creator = ActionCreator<never[]>;

/**
 * Keeps what is asked of the page while it loads, in its order, and hands it on as soon as the page listens: from the end
 * of `from` to the next action of `until`. What comes later ends the work on what came before.
 */
export function* whenPageListens<Asked extends Action>(
  asked: Creator,
  { from, until }: { from: () => Generator; until: Creator[] },
  handle: (action: Asked) => Generator,
) {
  const waiting = yield* actionChannel<Asked>(asked.type, buffers.expanding());
  for (;;) {
    yield* call(from);
    let last: Task | undefined;
    for (;;) {
      const { isOver, action } = yield* race({ isOver: take(until.map(({ type }) => type)), action: take(waiting) });
      if (last) yield* cancel(last);
      if (isOver || !action) break;
      last = yield* fork(handle, action);
    }
  }
}
