/*
 * Turns the actions of the card purchase into two requests: a quote for an amount, and a payment
 * for a confirmed price. Quotes run under takeLatest, so a newer amount or a reset cancels the one
 * before it; payments run under takeLeading, so a second confirmation is ignored while the first
 * is running. Both end by putting a success or an error action, which the slice turns into what
 * the form shows.
 */
import { call, delay, put, race, take, takeLatest, takeLeading } from 'typed-redux-saga';
import { failureOf, post, postOnce } from '@/core/http';
import { type Action, type ActionOf, untilLogout } from '@/core/store';
import {
  getCalculatedAmount,
  getCalculatedAmountError,
  getCalculatedAmountSuccess,
  resetAmount,
  resetPayment,
  validatePayment,
  validatePaymentError,
  validatePaymentSuccess,
} from './actions';
import { isSafeToPost } from './isSafeToPost';
import type { SimplexPaymentData, SimplexQuote } from './records';

/** In ms: somebody is still typing. */
const TYPING = 300;

export const watchSimplexCreate = untilLogout(function* () {
  yield* takeLatest([getCalculatedAmount.type, resetAmount.type], quote);
  yield* takeLeading(validatePayment, function* (action) {
    // A payment that was left while the server prepared it opens no partner's page later on.
    yield* race({ paid: call(pay, action), left: take(resetPayment) });
  });
});

/** The latest amount counts, and an empty field ends what was asked before. */
function* quote({ type, payload }: Action) {
  // The reset has done its work by arriving: takeLatest has already cancelled the earlier quote,
  // so nothing is left to ask.
  if (type === resetAmount.type) return;
  // A keystroke within the 300 ms cancels this wait, and its request is never sent.
  yield* delay(TYPING);
  try {
    const { quote_id, coin_amount, fiat_amount } = yield* call(
      post<SimplexQuote>,
      '/api/v1/simplex/quotes',
      payload as ActionOf<typeof getCalculatedAmount>['payload'],
    );
    yield* put(getCalculatedAmountSuccess({ coinAmount: coin_amount, fiatAmount: fiat_amount, quoteId: quote_id }));
  } catch (error) {
    yield* put(getCalculatedAmountError({ error: failureOf(error).message }));
  }
}

function* pay({ payload }: ActionOf<typeof validatePayment>) {
  try {
    const payment = yield* postOnce<SimplexPaymentData>('/api/v1/simplex/payments', payload);
    if (!isSafeToPost(payment.payment_post_url)) throw new Error('The card partner has no safe address');
    yield* put(validatePaymentSuccess(payment));
  } catch (error) {
    // The slice sets isPriceOver to the opposite of isUnsent, so both have to travel with the
    // error.
    const { message, isUnsent } = failureOf(error);
    yield* put(validatePaymentError({ error: message, isUnsent }));
  }
}
