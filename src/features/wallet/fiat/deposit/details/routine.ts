/*
 * Does the server work behind the deposit page's actions. Loading pulls a deposit and tells the
 * caller through its callback how that went, while following keeps it up to date between subscribe
 * and unsubscribe. Retry and reduce share openAgain, which posts a command and stores the deposit
 * that comes back.
 */
import { fork, put, takeEvery, takeLeading } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, postOnce, segment } from '@/core/http';
import { keepFollowing } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { storeFiatDeposit } from '../actions';
import type { FiatDeposit } from '../records';
import { hearFiatDeposit, pullFiatDeposit, refreshFiatDeposit } from '../routines/following';
import {
  fetchFiatDeposit,
  reduceAmountFiatDeposit,
  retryFiatDeposit,
  subscribeFiatDepositUpdates,
  unsubscribeFiatDepositUpdates,
} from './actions';

export function* watchFiatDepositDetails() {
  yield* takeEvery(fetchFiatDeposit, endsRefresh(load));
  // Forked, so that the watchers below start as well.
  yield* fork(keepFollowing, {
    open: subscribeFiatDepositUpdates,
    close: unsubscribeFiatDepositUpdates,
    join: hearFiatDeposit,
    catchUp: refreshFiatDeposit,
    // An id may be 7 or '7'; both have to name the same deposit.
    refOf: ({ id }: { id: string | number }) => `${id}`,
  });
  // Further presses are ignored while one is still being answered.
  yield* takeLeading(retryFiatDeposit, retry);
  yield* takeLeading(reduceAmountFiatDeposit, reduceAmount);
}

function* load({ payload: { id, callback } }: ActionOf<typeof fetchFiatDeposit>) {
  try {
    yield* pullFiatDeposit(`${id}`);
    // Called without a failure, which clears an earlier one on the page.
    callback?.();
  } catch (error) {
    callback?.(failureOf(error));
  }
}

const retry = ({ payload: { fiatDeposit } }: ActionOf<typeof retryFiatDeposit>) => openAgain(fiatDeposit, 'retry');

const reduceAmount = ({ payload: { fiatDeposit, fiatAmount } }: ActionOf<typeof reduceAmountFiatDeposit>) =>
  openAgain(fiatDeposit, 'reduce_amount', { fiat_amount: fiatAmount });

function* openAgain({ id }: FiatDeposit, command: string, facts = {}) {
  try {
    const path = `/api/v1/fiat_deposits/${segment(id)}/${command}`;
    yield* put(storeFiatDeposit({ fiatDeposit: yield* postOnce<FiatDeposit>(path, facts) }));
  } catch (error) {
    noticeError(failureOf(error).message);
  }
}
