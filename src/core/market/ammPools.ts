/*
 * Loads the liquidity pools and follows them for as long as a page needs them. A load hands routes
 * and pools to the message handlers first and then puts the pools into the store. Missed messages
 * lead back to `fetchAmmPoolStates`, so a gap in the news is closed by a whole new load.
 */
import { call, put, take } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import { takeWhenOld } from '@/core/load/takeWhenOld';
import { messagesMissed, type SocketMessage, subscribe } from '@/core/socket';
import {
  fetchAmmPoolStates,
  fetchAmmPoolStatesError,
  setAmmPoolState,
  subscribeAmmPoolStateChanges,
  unsubscribeAmmPoolStateChanges,
  updateAmmPoolStates,
} from './actions';
import { followForEachPage } from './followForEachPage';
import { handleAmmPoolsUpdate, handleSwapRoutesUpdate } from './marketMessages';
import type { PoolState, SwapPoolRoute } from './records';

export function* watchAmmPoolStates() {
  const begin = yield* takeWhenOld(fetchAmmPoolStates, load);
  yield* followForEachPage(subscribeAmmPoolStateChanges, unsubscribeAmmPoolStateChanges, function* () {
    begin();
    yield* follow();
  });
}

interface Answer {
  amm_pools: PoolState[];
  swap_routes?: Record<string, SwapPoolRoute[]>;
}

function* load() {
  try {
    const { amm_pools: pools, swap_routes: routes } = yield* call(get<Answer>, '/api/v1/amm_pools');
    handleSwapRoutesUpdate(routes); // who hears of the pools knows their ways already
    for (const poolState of pools) handleAmmPoolsUpdate({ poolState });
    // Keyed by id, as in `setAmmPoolState`: a pool with id 7 becomes `{ 7: pool }`.
    yield* put(updateAmmPoolStates({ poolStates: Object.fromEntries(pools.map(pool => [pool.id, pool])) }));
    return true;
  } catch (error) {
    yield* put(fetchAmmPoolStatesError({ error: failureOf(error, 'fetching_data_error').message }));
    // Failure is returned and not thrown, so the routine that called `load` goes on.
    return false;
  }
}

/** The messages reach the pools by themselves; what the coins are worth there is kept in the store. */
function* follow() {
  const release = yield* subscribe({ channel: 'amm_pools', event: 'update', callback: keepRates });
  try {
    for (;;) {
      yield* take(messagesMissed);
      yield* put(fetchAmmPoolStates());
    }
  } finally {
    // The loop has no end of its own. When the page closes, `followForEachPage` cancels this
    // routine, and only `finally` still runs then to give the subscription back.
    release();
  }
}

function* keepRates({ poolState }: SocketMessage<{ poolState: PoolState }>) {
  yield* put(setAmmPoolState({ [poolState.id]: poolState }));
}
