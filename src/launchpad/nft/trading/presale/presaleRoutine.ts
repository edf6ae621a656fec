/*
 * Carries out a presale purchase: it posts the order, tells the caller how it went through
 * callbacks, and polls the project in either case. Coin accounts are fetched again after a success
 * alone.
 */
import { put, takeLeading } from 'typed-redux-saga';
import { fetchAllCoinAccounts } from '@/core/accounts/actions';
import { failureOf, postOnce, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { pollProject } from '../../actions';
import { buyInPresale } from '../actions';
import type { PresalePurchase } from '../records';

export function* watchNftPresale() {
  yield* takeLeading(buyInPresale, buy); // hundreds press at once, but each of them buys once
}

function* buy({ payload: { id, quantity, afterSuccess, afterFailure } }: ActionOf<typeof buyInPresale>) {
  let bought: PresalePurchase;
  try {
    bought = yield* postOnce<PresalePurchase>(`/api/v1/artuvo/projects/${segment(id)}/buy`, { quantity });
  } catch (error) {
    noticeError(failureOf(error).message);
    afterFailure();
    return yield* put(pollProject()); // it may be sold out by now
  }
  // Stands outside the try, so an error thrown by the callback isn't reported as a failed
  // purchase.
  afterSuccess(bought);
  yield* put(pollProject());
  yield* put(fetchAllCoinAccounts({}));
}
