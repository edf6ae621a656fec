/*
 * Confirms a sell order with the token of its link, then goes to the landing page whatever came of
 * it. The outcome travels as a cached flash message.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { cacheFlashMessage } from '@/core/flash';
import { failureOf, post } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import type { ActionOf } from '@/core/store';
import { translate } from '@/i18n';
import { verifyToken } from './actions';

export function* watchSellOrderVerifyToken() {
  yield* takeEvery(verifyToken, handleVerifyToken);
}

function* handleVerifyToken({ payload: { verify_token } }: ActionOf<typeof verifyToken>) {
  try {
    yield* call(post, '/api/v1/sell_orders/confirm', { verify_token });
    cacheFlashMessage({ type: 'success', text: translate('sell_order_verified') });
  } catch (error) {
    reportError(error);
    // The second argument is the text for an error that brings no words of its own.
    cacheFlashMessage({ type: 'danger', text: failureOf(error, 'other_something_went_wrong').message });
  }
  // Comes last, so the message is already cached when the landing page opens.
  yield* put(stateGo({ type: 'root.landing' }));
}
