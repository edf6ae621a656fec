import { put } from 'typed-redux-saga';
import type { Action } from '@/core/store';
import { reloadScreenSuccess } from './actions';

/** An action that a screen may put when its user pulls it down. */
type Asking = Action<{ refreshingScreen?: string } | undefined>;

/**
 * For the routine that loads a screen's data anew: with it ends the screen's spinner, whatever came of the request.
 *
 *     yield* takeLatest(loadOffer, endsRefresh(load));
 */
export const endsRefresh = <Asked extends Asking, Outcome>(load: (action: Asked) => Generator<unknown, Outcome>) =>
  function* (action: Asked): Generator<unknown, Outcome> {
    try {
      return yield* load(action);
    } finally {
      const screen = action.payload?.refreshingScreen;
      if (screen) yield* put(reloadScreenSuccess(screen));
    }
  };
