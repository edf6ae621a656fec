/*
 * Loads the user's request for the current country and listens for changes to it on the socket.
 * Both ways end in actions that the slice stores. Each handler runs as its own task, so the
 * long-lived listener does not hold up a load or a reload.
 */
import { call, put, select, takeEvery } from 'typed-redux-saga';
import { selectServerEnv } from '@/core/env';
import { failureOf, get } from '@/core/http';
import { selectUserId } from '@/core/session';
import { logUserOut, reloadUser } from '@/core/session/actions';
import { hearUntil, type SocketMessage } from '@/core/socket';
import type { RootState } from '@/core/store';
import {
  loadCrossCountryTradeRequest,
  loadCrossCountryTradeRequestError,
  loadCrossCountryTradeRequestSuccess,
  subscribeCrossCountryTradeRequestChanges,
  unsubscribeCrossCountryTradeRequestChanges,
  updateCrossCountryTradeRequest,
} from '../actions';
import type { CrossCountryTradeRequest } from '../records';

export function* watchCrossCountryTradeRequest() {
  yield* takeEvery(loadCrossCountryTradeRequest, handleLoadCrossCountryTradeRequest);
  yield* takeEvery(subscribeCrossCountryTradeRequestChanges, handleSubscribeCrossCountryTradeRequestChanges);
}

function* handleLoadCrossCountryTradeRequest() {
  const country_code = yield* select((state: RootState) => selectServerEnv(state, 'current_country'));
  try {
    // Null is a valid answer, not a failure: it means that no request exists, and it is stored as
    // such.
    const request = yield* call(get<CrossCountryTradeRequest | null>, '/api/v1/cross_country_trade_requests', {
      country_code,
    });
    yield* put(loadCrossCountryTradeRequestSuccess({ request }));
  } catch (error) {
    yield* put(loadCrossCountryTradeRequestError({ error: failureOf(error) }));
  }
}

function* handleSubscribeCrossCountryTradeRequestChanges() {
  // The user's id is read once, when listening starts, giving for example
  // `3:cross_country_trade_request_channel`.
  const channel = `${yield* select(selectUserId)}:cross_country_trade_request_channel`;
  // Logout ends the listening as well, since the channel belongs to the user who was signed in.
  // Each subscription starts another listener, so it needs its own unsubscribe.
  yield* hearUntil([unsubscribeCrossCountryTradeRequestChanges, logUserOut], {
    channel,
    event: 'updated',
    callback: handleCrossCountryTradeRequestData,
  });
}

function* handleCrossCountryTradeRequestData(request: SocketMessage<CrossCountryTradeRequest>) {
  // The decision is stored first, so the page shows it without waiting for the user's record.
  yield* put(updateCrossCountryTradeRequest({ crossCountryTradeRequest: request }));
  // The user's record says where they may trade.
  if (request.status === 'approved') yield* put(reloadUser({ hideLoading: true }));
}
