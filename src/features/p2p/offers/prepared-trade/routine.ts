/*
 * Takes a trade from the offer's form to the page that opens it. The trade, its offer and the
 * current location go into the store first, so they are there after the navigation or the login
 * that follows.
 */
import { call, put, select, takeEvery } from 'typed-redux-saga';
import { sendEventLog } from '@/core/analytics';
import { selectCurrentCountry, selectLocationQuery, selectLocationType, selectStateParams } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { promptForLogin, selectIsLoggedIn } from '@/core/session';
import { setAfterLoginState } from '@/core/session/actions';
import type { ActionOf } from '@/core/store';
import { prepareTrade, prepareTradeWithErrorRedirect } from './actions';

const tradeCreate = { type: 'root.tradeCreate' };

export function* watchTradePreparator() {
  yield* takeEvery(prepareTrade, handlePrepareTrade);
}

/** Keeps the trade, and where it was described, and leads on: through the login when nobody is signed in. */
export function* handlePrepareTrade({ payload }: ActionOf<typeof prepareTrade>) {
  const { trade, offer, errorCallback, errorCallbackPayload } = payload;
  const type = yield* select(selectLocationType);
  // Route, parameters and query together describe the page to return to, so they are read before
  // anything navigates away.
  const locationErrorRedirect = {
    type,
    payload: yield* select(selectStateParams),
    query: yield* select(selectLocationQuery),
  };
  yield* put(
    prepareTradeWithErrorRedirect({
      pendingTrade: trade,
      pendingTradeOffer: offer,
      locationErrorRedirect,
      errorCallback,
      errorCallbackPayload,
    }),
  );
  // Logged before the login is checked, so it also counts people who never finish signing in.
  sendEventLog('Trade-Creating', {
    country_code: yield* select(selectCurrentCountry),
    offer_type: offer.offer_type,
    coin_currency: offer.coin_currency,
    payment_method: offer.payment_method,
  });

  if (yield* select(selectIsLoggedIn)) {
    yield* put(stateGo(tradeCreate));
    return;
  }
  // The destination is set before the prompt, so that it is known by the time the login completes.
  yield* put(setAfterLoginState(tradeCreate));
  yield* call(promptForLogin);
}
