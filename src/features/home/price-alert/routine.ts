/*
 * Answers the price alert page's actions with requests and reports the outcome as further actions,
 * which the slice turns into state. Loading, creating, switching and deleting each end in a
 * success or an error action, so the page never waits on a thrown error. Rates come from
 * `currentPrice` and `dollarsFor` without a request of this file's own. Changes made by the server
 * arrive through `follow` and take the same action as the answer to a switch.
 */
import { all, call, delay, put, select, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { deleteRequest, failureOf, get, postOnce, segment } from '@/core/http';
import { selectUserId } from '@/core/session';
import { hearUntil } from '@/core/socket';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError } from '@/core/toast';
import * as actions from './actions';
import { currentPrice, dollarsFor } from './currentPrice';
import type { AlertCoin, KeptPriceAlert } from './records';
import { selectSelectedFiat } from './slice';

const PATH = '/api/v1/price_alerts';

/**
 * The effects differ on purpose: a newer load replaces an older one, a second create is dropped
 * while the first runs, and switches and deletions of several alerts run side by side.
 */
export const watchPriceAlertPage = untilLogout(function* () {
  yield* takeLatest(actions.findAvailableCoins, loadCoins);
  yield* takeLatest(actions.loadPriceAlerts, loadAlerts);
  yield* takeEvery(actions.calculateFiatRate, calculateRate);
  yield* takeLeading(actions.createPriceAlert, create);
  yield* takeEvery(actions.toggleActivePriceAlert, toggle);
  yield* takeEvery(actions.deletePriceAlert, remove);
  yield* takeLatest(actions.subscribePriceAlerts, follow);
});

function* loadCoins() {
  try {
    const { coins } = yield* call(get<{ coins: AlertCoin[] }>, `${PATH}/coins`);
    yield* put(actions.findAvailableCoinsSuccess(coins));
  } catch (error) {
    yield* put(actions.findAvailableCoinsError(failureOf(error).message));
  }
}

function* loadAlerts() {
  try {
    // Nobody may have more than fit on the first page.
    const { price_alerts } = yield* call(get<{ price_alerts: KeptPriceAlert[] }>, PATH, { page: 1 });
    yield* put(actions.loadPriceAlertsSuccess(price_alerts));
  } catch (error) {
    yield* put(actions.loadPriceAlertsError(failureOf(error).message));
  }
}

function* calculateRate({ payload: { coin, isForUSDTRate } }: ActionOf<typeof actions.calculateFiatRate>) {
  if (isForUSDTRate) return yield* put(actions.setUSDTRate(dollarsFor('usdt')));
  const fiat = yield* select(selectSelectedFiat);
  // Coin and money go along with the rate, so that `selectFiatRate` can ignore it once another
  // pair is chosen.
  yield* put(actions.setFiatRate({ coin, fiat, rate: currentPrice(coin, fiat) }));
}

function* create({ payload: { active, ...wanted } }: ActionOf<typeof actions.createPriceAlert>) {
  try {
    const alert = yield* postOnce<KeptPriceAlert>(PATH, wanted);
    yield* put(actions.createPriceAlertSuccess(alert));
    // `active` is kept out of the POST body. Only an explicit `false`, as when an alert that was
    // off is brought back, leads to a second request; left out, it changes nothing.
    if (active === false) yield* put(actions.toggleActivePriceAlert({ id: alert.id, active }));
  } catch (error) {
    yield* put(actions.createPriceAlertError(failureOf(error).message));
  }
}

function* toggle({ payload: { id, active } }: ActionOf<typeof actions.toggleActivePriceAlert>) {
  try {
    const path = `${PATH}/${segment(id)}/${active ? 'enable' : 'disable'}`;
    yield* put(actions.priceAlertUpdated(yield* postOnce<KeptPriceAlert>(path, {})));
  } catch (error) {
    // The slice has already shown the wanted state, so a failure sends the opposite: a refused
    // `true` puts the alert back to `false`.
    yield* put(actions.toggleActivePriceAlertError({ id, active: !active }));
    noticeError(failureOf(error).message);
  }
}

/** In ms. A row that left at once would put the next one under the second tap of a quick finger. */
const LEAVING = 600;

function* remove({ payload: { id } }: ActionOf<typeof actions.deletePriceAlert>) {
  try {
    // Waits for the answer and the 600 ms, whichever takes longer: an answer after 100 ms still
    // leaves the row for 600. A failed request ends the wait at once.
    yield* all([call(deleteRequest, `${PATH}/${segment(id)}`), delay(LEAVING)]);
    yield* put(actions.deletePriceAlertSuccess({ id }));
  } catch (error) {
    yield* put(actions.deletePriceAlertError({ id }));
    noticeError(failureOf(error).message);
    yield* put(actions.loadPriceAlerts()); // only the answer may have been lost
  }
}

function* follow() {
  yield* hearUntil<{ price_alert: KeptPriceAlert }>(actions.unsubscribePriceAlerts, {
    channel: `${yield* select(selectUserId)}:price_alerts`,
    event: 'updated',
    callback: function* ({ price_alert }) {
      yield* put(actions.priceAlertUpdated(price_alert));
    },
  });
}
