import { fork, take } from 'typed-redux-saga';
import type { Action, ActionCreator } from '@/core/store';
import { messagesMissed } from './actions';

interface Following {
  open: Pick<ActionCreator, 'type'>;
  /** Without a ref it closes all. */
  close: Pick<ActionCreator, 'type'>;
  join: (ref: string) => Generator<unknown, () => void>;
  /** Loads what may have changed unheard. */
  catchUp: (ref: string) => Generator;
}

/**
 * Follows things live for as long as a screen shows them. Two screens can show the same one, a trade and its chat: it is
 * joined once, and left when the last of them closes.
 */
export function* keepFollowing({ open, close, join, catchUp }: Following) {
  const followed = new Map<string, { screens: number; leave: () => void }>();

  const closeOne = (ref: string) => {
    const one = followed.get(ref);
    if (!one) return;
    one.screens -= 1;
    if (one.screens > 0) return;
    followed.delete(ref);
    one.leave();
  };
  const closeAll = () => {
    for (const { leave } of followed.values()) leave();
    followed.clear();
  };

  const events = [open, close, messagesMissed].map(({ type }) => type);
  try {
    for (;;) {
      const { type, payload } = (yield* take(events)) as Action<string | undefined>;
      if (type === messagesMissed.type) {
        for (const ref of followed.keys()) yield* fork(catchUp, ref);
      } else if (type === open.type && payload) {
        const known = followed.get(payload);
        if (known) known.screens += 1;
        else followed.set(payload, { screens: 1, leave: yield* join(payload) });
      } else if (payload) closeOne(payload);
      else closeAll();
    }
  } finally {
    closeAll();
  }
}
