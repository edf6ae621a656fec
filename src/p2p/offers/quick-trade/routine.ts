/*
 * Runs the side effects of quick trading: it looks up the best offers for an amount, and it sends
 * orders that need no offer. A search writes its result to the slice unless a newer search has
 * taken its place. Both kinds of order go through one helper, which opens the page of the new
 * order, or the landing page with a notice when the order fails, and then reports that the order
 * has ended.
 */
import { call, put, select, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { currencyToFiatToken, toUpperCase } from '@/core/amounts';
import { cacheFlashMessage } from '@/core/flash/cache';
import { ApiError, failureOf, get, post } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { translate } from '@/i18n';
import { isWeb } from '@/platform/target';
import type { OfferRecord } from '../records';
import {
  clearOffers,
  createQuickTradeAmmSwap,
  createQuickTradeFiatDeposit,
  doneFindOffers,
  findOffersError,
  findOffersSuccess,
  findTargetOffers,
  quickTradeOrdered,
  setQuickTradeFailed,
} from './actions';
import { selectQuickTrade } from './slice';

/** The values of a record, in the order of its keys. */
export const objToArray = <Value>(map: Record<string, Value>) => Object.values(map);

export function* watchQuickTrade() {
  // Older searches run on beside the newest one; fetchBestOffers itself throws away an answer that
  // comes too late.
  yield* takeEvery(findTargetOffers, fetchBestOffers);
  yield* takeLatest(clearOffers, afterClearing);
  // A second press while the first one is on its way would order twice.
  yield* takeLeading(createQuickTradeAmmSwap, handleCreateQuickTradeAmmSwap);
  // As with the swap, presses are ignored until the handler has ended, which includes the wait for
  // the answer.
  yield* takeLeading(createQuickTradeFiatDeposit, handleCreateQuickTradeFiatDeposit);
}

export function* fetchBestOffers({ payload: criteria }: ActionOf<typeof findTargetOffers>) {
  // Remembered before the request. Reducers see an action before the sagas do, so this already is
  // the count after the search was asked for.
  const { findingCount } = yield* select(selectQuickTrade);
  const query = {
    offer_type: criteria.offerType,
    coin_currency: criteria.coinCurrency,
    amount: criteria.amount,
    currency: criteria.currency,
    country_code: criteria.countryCode,
    payment_methods: criteria.paymentMethods,
    gift_card_types: criteria.giftCardTypes,
    offline: criteria.offline,
  };
  // A failure is kept as a value, not handled in the catch, so that the check for a late answer
  // below covers failures too. A slow error then cannot replace the offers of a newer search.
  let found: OfferRecord[] | ApiError;
  try {
    ({ offers: found } = yield* call(get<{ offers: OfferRecord[] }>, '/api/v1/offers/best', query));
  } catch (thrown) {
    const error = failureOf(thrown);
    found = error;
  }
  // By now another amount is looked for, or none.
  if (findingCount !== (yield* select(selectQuickTrade)).findingCount) return;

  // The result goes in before doneFindOffers, so whoever waits for the end of the search finds it
  // there.
  yield* put(found instanceof ApiError ? findOffersError(found.message) : findOffersSuccess(found));
  // An empty answer counts as failed as well, though it sets no error message.
  yield* put(setQuickTradeFailed(found instanceof ApiError || found.length === 0));
  yield* put(doneFindOffers());
}

/** The offers are forgotten already. */
function* afterClearing({ payload }: ActionOf<typeof clearOffers>) {
  // Reducers have run before this saga gets the action, so the callback finds the state already
  // cleared.
  if (payload?.successCallback) yield* call(payload.successCallback);
}

export function* handleCreateQuickTradeAmmSwap({ payload }: ActionOf<typeof createQuickTradeAmmSwap>) {
  // The params go to the server as they are; tradeType and coinCurrency serve the message alone,
  // and without both of them no message is left.
  const { params, tradeType, coinCurrency } = payload;
  const { source } = params;
  yield* order(function* () {
    const { ref } = yield* call(post<{ ref: string }>, '/api/v1/amm_orders/quick_trade', params);
    if (tradeType && coinCurrency) {
      const text = translate(`amm_swap_quick_${tradeType}_order_created_successfully`, {
        coinCurrency: toUpperCase(coinCurrency),
      });
      cacheFlashMessage({ type: 'success', text });
    }
    // The source decides which page shows the order, and it travels along in the payload in both
    // cases.
    return source === 'vantorix_express'
      ? { type: 'root.vantorixExpress.detail', payload: { orderRef: ref, source } }
      : { type: 'root.swapAmmDetails', payload: { ref, source } };
  });
}

export function* handleCreateQuickTradeFiatDeposit({ payload: deposit }: ActionOf<typeof createQuickTradeFiatDeposit>) {
  yield* order(function* () {
    const { id } = yield* call(post<{ id: number }>, '/api/v1/fiat_deposits', deposit);
    // If currencyToFiatToken knows no token for the currency, the currency's own code is shown.
    const currency = toUpperCase(currencyToFiatToken(deposit.currency) ?? deposit.currency);
    // The phone's page of the deposit says so itself.
    if (isWeb)
      cacheFlashMessage({ type: 'success', text: translate('fiat_deposit_created_successfully', { currency }) });
    return { type: 'root.fiatDepositDetails', payload: { id } };
  });
}

/**
 * What a sender has to return: the page to open once the order exists.
 */
type NextPage = ActionOf<typeof stateGo>['payload'];

/** Sends an order and opens its page; a refused one leads back to the market, which says why. */
function* order(send: () => Generator<unknown, NextPage>) {
  try {
    // The sender runs to its end first, so the app leaves the page after the server has accepted
    // the order and any flash message has been stored for the next page.
    yield* put(stateGo(yield* send()));
  } catch (thrown) {
    const error = failureOf(thrown);
    // The app moves to the landing page first and the notice comes after it.
    yield* put(stateGo({ type: 'root.landing' }));
    noticeError(error.message);
  } finally {
    // Runs after success, failure and cancellation alike, so the state of being under way does not
    // outlast the order.
    yield* put(quickTradeOrdered());
  }
}
