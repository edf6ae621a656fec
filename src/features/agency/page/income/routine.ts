/*
 * Fetches a page of incomes, or the details of one income, when an action asks for it. Each action
 * carries its own callback, and the answer goes there and not into the store: true with the data,
 * or false with the failure.
 */
import { call, takeEvery } from 'typed-redux-saga';
import { failureOf, get, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import type { IncomePage, IncomeRecord } from '../records';
import { loadUserIncome, loadUserIncomeDetails } from './actions';

const PATH = '/api/v1/my_offers/income';

export function* watchFiatAgencyIncome() {
  // Requests may overlap: a new one does not cancel an earlier handler, which still answers its
  // own callback.
  yield* takeEvery(loadUserIncome, handleLoadUserIncome);
  yield* takeEvery(loadUserIncomeDetails, handleLoadUserIncomeDetails);
}

function* handleLoadUserIncome({ payload: { period, page, callback } }: ActionOf<typeof loadUserIncome>) {
  try {
    const incomes = yield* call(get<IncomePage>, PATH, { period, page, per_page: 7 });
    callback?.(true, incomes);
  } catch (error) {
    callback?.(false, failureOf(error));
  }
}

function* handleLoadUserIncomeDetails({ payload }: ActionOf<typeof loadUserIncomeDetails>) {
  const { id, period, callback } = payload;
  try {
    const details = yield* call(get<IncomeRecord>, `${PATH}/${segment(id)}`, { period });
    callback?.(true, details);
  } catch (error) {
    callback?.(false, failureOf(error));
  }
}
