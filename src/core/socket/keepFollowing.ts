import { delay, fork, take } from 'typed-redux-saga';
import type { Action, ActionCreator } from '@/core/store';
import { firstConnected, messagesMissed } from './actions';
import { lookWhenJoined } from './hearUntil';

interface Following {
  open: Pick<ActionCreator, 'type'>;
  /** Without a ref it closes all. */
  close: Pick<ActionCreator, 'type'>;
  join: (ref: string) => Generator<unknown, () => void>;
  /** Loads what may have changed unheard. */
  catchUp: (ref: string) => Generator;
  /** Where the actions' payload is more than the ref. */
  refOf?: (payload: never) => string;
}

/** In ms: whoever goes from a trade to its chat and back opens both again. */
const SOON = 10_000;

/**
 * Follows things live for as long as a screen shows them. Two screens can show the same one, a trade and its chat: it is
 * joined once, and left some seconds after the last of them was closed.
 */
export function* keepFollowing({ open, close, join, catchUp, refOf }: Following) {
  const followed = new Map<string, { screens: number; leave: () => void }>();

  function* closeOne(ref: string) {
    const one = followed.get(ref);
    if (!one || one.screens === 0) return;
    one.screens -= 1;
    yield* delay(SOON);
    if (one.screens > 0 || followed.get(ref) !== one) return;
    followed.delete(ref);
    one.leave();
  }
  const closeAll = () => {
    for (const { leave } of followed.values()) leave();
    followed.clear();
  };

  const events = [open, close, messagesMissed, firstConnected].map(({ type }) => type);
  try {
    for (;;) {
      const { type, payload } = (yield* take(events)) as Action<never>;
      const ref: string | undefined = payload && refOf ? refOf(payload) : payload;
      if (type === messagesMissed.type || type === firstConnected.type) {
        for (const known of followed.keys()) yield* fork(catchUp, known);
      } else if (type === open.type && ref) {
        const known = followed.get(ref);
        if (known) known.screens += 1;
        else {
          followed.set(ref, { screens: 1, leave: yield* join(ref) });
          yield* fork(lookWhenJoined, () => catchUp(ref));
        }
      } else if (ref) yield* fork(closeOne, ref);
      else closeAll();
    }
  } finally {
    closeAll();
  }
}
