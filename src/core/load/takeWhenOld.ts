import { takeLatest } from 'typed-redux-saga';
import { changesSoFar } from '@/core/http/changes';
import { socketClient } from '@/core/socket';
import type { Action, ActionCreator } from '@/core/store';

/** In ms. */
const YOUNG = 30_000;
/** Without a connection nobody tells of changes: only what one page asks for in several places is shared. */
const YOUNG_UNHEARD = 2000;

/**
 * Loads what one page after the other shows: the next one finds it there. It is loaded again when it is old, and at once
 * when it may have changed since, as `answersMayBeOld` is told. `load` returns whether it succeeded.
 *
 * Gives a function for whoever follows each change from now on: what was loaded more than a moment ago is old then.
 */
export function* takeWhenOld<Args extends never[], Payload>(
  asks: ActionCreator<Args, Payload>,
  load: (action: Action<Payload>) => Generator<unknown, boolean>,
) {
  let last = { at: 0, changes: -1 };
  const isOld = () => {
    const age = Date.now() - last.at;
    return last.changes !== changesSoFar() || age > (socketClient.isLive() ? YOUNG : YOUNG_UNHEARD);
  };
  const isDue = ({ type }: { type: string }) => type === asks.type && isOld();
  yield* takeLatest(isDue, function* (action: Action<Payload>) {
    last = { at: Date.now(), changes: changesSoFar() };
    if (!(yield* load(action))) last.changes = -1;
  });
  return () => {
    if (Date.now() - last.at > YOUNG_UNHEARD) last.changes = -1;
  };
}
