/*
 * Sends a lending request and follows it to its end. The success action of create starts follow,
 * which asks again by ref, writes each answer into the slice and, once the request is no longer
 * under way, reloads the reserves, the position and the coin's account. A failed sending frees the
 * form and shows a notice.
 */
import { call, delay, put, takeEvery, takeLeading } from 'typed-redux-saga';
import { fetchCoinAccount } from '@/core/accounts/actions';
import { askUntilAnswered, failureOf, get, postOnce, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { loadLendingReserves } from '../actions';
import { fetchMyAssetList } from '../my-assets/actions';
import type { LendingTransaction } from '../records';
import { isUnderWay } from '../standing';
import {
  createLendingRequest,
  createLendingRequestError,
  createLendingRequestSuccess,
  lendingRequestUpdated,
} from './actions';

const PATH = '/api/v1/lending_requests';
const ASK_EVERY = 3000;

export function* watchLendingForm() {
  yield* takeLeading(createLendingRequest, create); // a second press changes nothing
  // Each request gets its own follow, so a new one doesn't cut off the watch over an earlier one.
  yield* takeEvery(createLendingRequestSuccess, follow);
}

function* create({ payload }: ActionOf<typeof createLendingRequest>) {
  try {
    yield* put(createLendingRequestSuccess(yield* postOnce<LendingTransaction>(PATH, payload)));
  } catch (error) {
    yield* put(createLendingRequestError());
    noticeError(failureOf(error).message);
  }
}

/** Until the pool has carried it out, or could not. Only then has anything moved. */
function* follow({ payload }: ActionOf<typeof createLendingRequestSuccess>) {
  let request = payload;
  // A request that comes back finished skips the waiting and goes straight to the reloads.
  while (isUnderWay(request)) {
    yield* delay(ASK_EVERY);
    request = yield* askUntilAnswered(() => ask(payload.ref));
    yield* put(lendingRequestUpdated(request));
  }
  yield* put(loadLendingReserves());
  yield* put(fetchMyAssetList({ isQuiet: true }));
  yield* put(fetchCoinAccount({ coinCurrency: request.currency }));
}

function* ask(ref: string): Generator<unknown, LendingTransaction> {
  return yield* call(get<LendingTransaction>, `${PATH}/${segment(ref)}`);
}
