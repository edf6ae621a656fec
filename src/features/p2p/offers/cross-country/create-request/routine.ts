/*
 * Sends the request form to the server and reports the outcome to the slice and the user. Success
 * leads to the status page, while failure leaves the user on the form with a message.
 */
import { call, put, select, takeEvery } from 'typed-redux-saga';
import { selectServerEnv } from '@/core/env';
import { failureOf, post } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import type { ActionOf, RootState } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import {
  submitCrossCountryTradeRequest,
  submitCrossCountryTradeRequestError,
  submitCrossCountryTradeRequestSuccess,
} from '../actions';

export function* watchCreateCrossCountryTradeRequest() {
  yield* takeEvery(submitCrossCountryTradeRequest, handleSubmitCrossCountryTradeRequest);
}

function* handleSubmitCrossCountryTradeRequest({ payload }: ActionOf<typeof submitCrossCountryTradeRequest>) {
  // Stands in when the form names no country: with no `country_code` and the market at `ng`, `ng`
  // is sent.
  const here = yield* select((state: RootState) => selectServerEnv(state, 'current_country'));
  try {
    yield* call(post, '/api/v1/cross_country_trade_requests', {
      ...payload,
      country_code: payload.country_code ?? here,
    });
    // Ends the submitting state before the page changes, so the form is not still loading when it
    // is next opened.
    yield* put(submitCrossCountryTradeRequestSuccess());
    yield* put(stateGo({ type: 'root.crossCountryTradeRequestStatus' }));
    yield* call(noticeSuccess, translate('submit_cross_country_trade_request_success'));
  } catch (error) {
    yield* put(submitCrossCountryTradeRequestError());
    yield* call(noticeError, failureOf(error).message);
  }
}
