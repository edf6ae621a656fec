/*
 * Loads and deletes accounts and asks for the fastest banks. Lists go to the slice through
 * actions; the other two also answer their caller through a callback, as the components wait for
 * that in local state.
 */
import { call, put, select, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { deleteRequest, failureOf, get, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import type { FiatWithdrawalDetailPage } from '../records';
import {
  deleteFiatWithdrawalDetails,
  fetchAccountList,
  fetchAccountListError,
  fetchAccountListSuccess,
  fetchBestBankNames,
  fetchInitialAccountListSuccess,
} from './actions';
import { withdrawalWizardAccountList } from './slice';

const PATH = '/api/v1/fiat_withdrawal_details';

export function* watchWithdrawalWizardAccountList() {
  // Requests run side by side and may be answered in any order, hence the check for late answers
  // below.
  yield* takeEvery(fetchAccountList, handleFetchAccountList);
  yield* takeEvery(deleteFiatWithdrawalDetails, handleDeleteFiatWithdrawalDetails);
  yield* takeEvery(fetchBestBankNames, handleFetchBestBankNames);
}

function* handleFetchAccountList({ payload }: ActionOf<typeof fetchAccountList>) {
  const { withdrawalType, currency, page, initial } = payload;
  /** The user went to another money meanwhile: nobody may be paid out to these accounts in that one. */
  function* isLate() {
    // The reducer notes the currency before this handler starts, so the store holds the one asked
    // for last. If EUR is asked for and then USD, the answer for EUR finds USD there and is
    // dropped.
    return (yield* select(withdrawalWizardAccountList.select)).currency !== currency;
  }
  try {
    const answer = yield* call(get<FiatWithdrawalDetailPage>, PATH, { withdrawalType, currency, page });
    if (yield* isLate()) return;
    const { fiat_withdrawal_details: fiatWithdrawalDetails, meta } = answer;
    const loaded = initial ? fetchInitialAccountListSuccess : fetchAccountListSuccess;
    yield* put(loaded({ fiatWithdrawalDetails, meta }));
  } catch (error) {
    reportError(error); // the list says that it could not be loaded
    // A late failure is dropped as well, or it would show as an error on the other currency's
    // list.
    if (!(yield* isLate())) yield* put(fetchAccountListError());
  }
}

function* handleDeleteFiatWithdrawalDetails({ payload }: ActionOf<typeof deleteFiatWithdrawalDetails>) {
  const { id, currency, withdrawalType, doneCallback } = payload;
  try {
    yield* call(deleteRequest, `${PATH}/${segment(id)}`);
    // Starts again from page 1, since a deletion moves the later accounts up across the pages.
    // This only starts the reload, and the callback does not wait for it.
    yield* put(fetchAccountList({ withdrawalType, currency, page: 1, initial: true }));
  } catch (error) {
    noticeError(failureOf(error).message);
  }
  // Stands after the `try`, so it follows a failure too; without it the question would stay open.
  doneCallback();
}

/**
 * What is left beside the callback is sent as the query as it stands, which is why
 * `withdrawal_type` is already spelled that way in the action.
 */
function* handleFetchBestBankNames({ payload: { callback, ...query } }: ActionOf<typeof fetchBestBankNames>) {
  try {
    callback(true, yield* call(get<string[]>, '/api/v1/fiat_withdrawals/best_bank_names', query));
  } catch (error) {
    callback(false, failureOf(error));
  }
}
