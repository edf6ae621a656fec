/*
 * Sends the limits of an investment to the server and tells the user how it went. The form hands
 * its own functions over in the action, so the saga can close the dialog and end its loading state
 * without knowing the form.
 */
import { call, put, takeLeading } from 'typed-redux-saga';
import { failureOf, putRequest, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import type { AutoCloseRequest } from '../records';
import { submitInvestmentAutoClose, submitInvestmentAutoCloseError, submitInvestmentAutoCloseSuccess } from './actions';

export function* watchInvestmentAutoClose() {
  // While one submit is being handled, further ones are ignored.
  yield* takeLeading(submitInvestmentAutoClose, handleSubmitInvestmentAutoClose);
}

function* handleSubmitInvestmentAutoClose({ payload }: ActionOf<typeof submitInvestmentAutoClose>) {
  const { values, ref, callback, onEnd } = payload;
  const { takeProfitPercentage, stopLossPercentage } = values;
  // The server takes the loss as a negative number: a typed 15 becomes -15. Null is sent as it is,
  // and with both null the notice says that the limits are removed.
  const limits: AutoCloseRequest = {
    auto_close_upper_pnl_percentage: takeProfitPercentage,
    auto_close_lower_pnl_percentage: stopLossPercentage === null ? null : -stopLossPercentage,
  };
  try {
    const answer = yield* call(putRequest, `/api/v1/investments/${segment(ref)}/setup_auto_close`, limits);
    yield* put(submitInvestmentAutoCloseSuccess(answer));
    callback?.();
    const hasLimits = takeProfitPercentage !== null || stopLossPercentage !== null;
    noticeSuccess(translate(hasLimits ? 'investment_auto_close_setup_success' : 'investment_limits_removed'));
  } catch (thrown) {
    const error = failureOf(thrown);
    yield* put(submitInvestmentAutoCloseError(error));
    noticeError(error.message);
  } finally {
    // In `finally`, so it also runs when the saga is cancelled, and the form does not stay
    // loading.
    onEnd?.();
  }
}
