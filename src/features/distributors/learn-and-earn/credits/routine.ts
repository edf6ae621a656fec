/*
 * Does the server work for the credit pages: two watchers fetch the lists, a third swaps points. A
 * swap posts the amount, lowers the balance in the session and asks for the spent list again.
 * Whether it succeeds or fails, the user is reloaded at the end.
 */
import { call, put, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { withPrecision } from '@/core/amounts';
import { failureOf, get, postOnce } from '@/core/http';
import { selectCurrentCreditBalance, updateUser } from '@/core/session';
import { reloadUser } from '@/core/session/actions';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { type CreditListActions, fetchListEarnedCredits, fetchListSpentCredits, swapCredits } from './actions';
import type { LaeCredit } from './records';

const PATH = '/api/v1/lae_credits';

/**
 * `kind` is the last part of the path, so 'earned_credits' is fetched from
 * `/api/v1/lae_credits/earned_credits`.
 */
const watchList = (kind: string, { request, requestSuccess, requestError }: CreditListActions) =>
  function* () {
    // A new request cancels the one still running, so an older answer can't overwrite a newer one.
    yield* takeLatest(request, function* () {
      // Caught inside the worker: an error that got out would end the watcher, and no retry would
      // be heard.
      try {
        yield* put(requestSuccess(yield* call(get<{ lae_credits: LaeCredit[] }>, `${PATH}/${kind}`)));
      } catch (error) {
        yield* put(requestError({ error: failureOf(error, 'fetching_data_error').message }));
      }
    });
  };

export const watchCreditProgram = watchList('earned_credits', fetchListEarnedCredits);
export const watchCreditProgramDetail = watchList('spent_credits', fetchListSpentCredits);

export function* watchCreditProgramSwap() {
  yield* takeLeading(swapCredits.request, swap); // a second press gives no more points away
}

function* swap({ payload }: ActionOf<typeof swapCredits.request>) {
  // The same whole number is posted and later taken off the balance, so the two can't differ.
  const points = withPrecision(payload, 0);
  try {
    const answer = yield* postOnce(`${PATH}/exchange_reward`, { credit_amount: points });
    yield* put(swapCredits.requestSuccess(answer));
    noticeSuccess(translate('request_successfully'));
    // At once: points that are gone are not offered again.
    const owned = (yield* select(selectCurrentCreditBalance)) ?? 0;
    // The balance is read after the answer has come, so a change during the wait isn't undone: 101
    // owned less 50 swapped leaves 51.
    yield* updateUser({ credit_balance: owned - points });
    // Who went back meanwhile has the list in front of them.
    yield* put(fetchListSpentCredits.request());
  } catch (thrown) {
    const error = failureOf(thrown);
    // Ends the loading state, so the form can be used again.
    yield* put(swapCredits.requestError({ error }));
    noticeError(error.message);
  }
  // Points come and go on other devices too.
  yield* put(reloadUser({ hideLoading: true }));
}
