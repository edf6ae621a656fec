/*
 * Brings the expected durations and the congestion of networks into the store. Congestion is
 * loaded by request and also pushed over the socket; both ways end in the same success action, so
 * the newest one replaces the map. Failed requests are reported and leave the stored values as
 * they were.
 */
import { call, put, take } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { get } from '@/core/http';
import { messagesMissed, type SocketMessage, subscribe } from '@/core/socket';
import {
  fetchCongestedNetworks,
  fetchCongestedNetworksSuccess,
  fetchEstimatedCoinWithdrawalDurationsSuccess,
  unsubscribeNetworkCongestionChanges,
} from '../actions';
import type { NetworkCongestion } from '../records';

export function* loadDurations() {
  type Answer = { durations: Record<string, string> };
  try {
    const { durations } = yield* call(get<Answer>, '/api/v1/estimated_withdrawal_durations/coin');
    yield* put(fetchEstimatedCoinWithdrawalDurationsSuccess({ estimatedCoinWithdrawalDurations: durations }));
  } catch (error) {
    reportError(error); // the form then says nothing about it
  }
}

export function* loadCongestion() {
  try {
    const networkCongestion = yield* call(get<NetworkCongestion>, '/api/v1/network_congestions');
    yield* put(fetchCongestedNetworksSuccess({ networkCongestion }));
  } catch (error) {
    reportError(error); // a busy network only takes longer
  }
}

/** Until the form closes. What was missed while the line was cut is loaded. */
export function* followCongestion() {
  const release = yield* subscribe<NetworkCongestion>({
    channel: 'network_congestions',
    event: 'updated',
    callback: hear,
  });
  try {
    // Each missed-messages action asks for a fresh load and waits again; the unsubscribe action
    // ends the loop.
    while ((yield* take([messagesMissed, unsubscribeNetworkCongestionChanges])).type === messagesMissed.type)
      yield* put(fetchCongestedNetworks());
  } finally {
    // Reached after unsubscribing and also when a newer subscription cancels this saga, so no
    // listener is left behind.
    release();
  }
}

/**
 * The networks lie beside the envelope's own fields: a message with channel, event and "tron":
 * ["usdt"] leaves only the "tron" entry for the store.
 */
function* hear({ channel, event, ...networkCongestion }: SocketMessage<NetworkCongestion>) {
  yield* put(fetchCongestedNetworksSuccess({ networkCongestion: networkCongestion as NetworkCongestion }));
}
