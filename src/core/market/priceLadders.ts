/*
 * Loads the accumulated price ladders over HTTP in an endless loop, which is reached in two ways:
 * beside a socket subscription while pages follow the ladders, or alone through the reloader
 * action. The loops share `lastReload`, so a load by one can spare the others theirs. What is
 * loaded goes into `EventPool`, not into the store.
 */
import { call, delay, race, take, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { get } from '@/core/http';
import { messagesMissed, subscribe } from '@/core/socket';
import {
  initAccumulatedPriceLadderReloader,
  subscribeAccumulatedPriceLadderChanges,
  unsubscribeAccumulatedPriceLadderChanges,
} from './actions';
import { EventPool } from './EventPool';
import { followForEachPage } from './followForEachPage';
import { handleAccumulatedPriceLaddersUpdate } from './marketMessages';
import type { AccumulatedPriceLadder } from './records';

const RELOAD_EVERY = 60000;
const FRESH_FOR = 30000;

/** When the ladders were last loaded, in ms since the epoch: several loops share it. */
let lastReload = 0;

export function* watchAccumulatedPriceLadders() {
  yield* followForEachPage(
    subscribeAccumulatedPriceLadderChanges,
    unsubscribeAccumulatedPriceLadderChanges,
    onSubcribeAccumulatedPriceLadderChanges,
  );
  yield* takeEvery(initAccumulatedPriceLadderReloader, reloadForever);
}

/** While a screen quotes prices, the ladders are followed, and loaded now and then for what was not told. */
export function* onSubcribeAccumulatedPriceLadderChanges() {
  const release = yield* subscribe({ channel: 'accumulated_price_ladders', event: 'update' });
  try {
    yield* reloadForever();
  } finally {
    release();
  }
}

function* reloadForever() {
  for (;;) {
    // A loop that starts 10 s after another's load skips its own and looks again 60 s later.
    if (Date.now() >= lastReload + FRESH_FOR) yield* reload();
    const { missed } = yield* race({ time: delay(RELOAD_EVERY), missed: take(messagesMissed) });
    // Zero lets the next check pass; otherwise messages missed within 30 s of a load would not
    // bring a new one.
    if (missed) lastReload = 0;
  }
}

type Ladder = AccumulatedPriceLadder & { pair: string };

function* reload() {
  try {
    const answer = yield* call(
      get<{ accumulated_price_ladders?: Ladder[] | Record<string, Ladder> }>,
      '/api/v1/accumulated_price_ladders',
    );
    for (const ladder of Object.values(answer.accumulated_price_ladders ?? [])) {
      handleAccumulatedPriceLaddersUpdate(ladder);
    }
    EventPool.hasAllPriceLadders = true;
    // Reached only on success: after a failure the old time stands, so the loop's next turn tries
    // again.
    lastReload = Date.now();
  } catch (error) {
    reportError(error);
  }
}
