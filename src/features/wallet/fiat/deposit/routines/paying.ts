import { buffers } from 'redux-saga';
import { actionChannel, flush, put, take } from 'typed-redux-saga';
import { addFlashMessage, clearFlashMessages } from '@/core/flash/actions';
import { failureOf, postOnce, segment, withQuery } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { type cancelFiatDeposit, cancelFiatDepositSuccess, confirmMoneySent, storeFiatDeposit } from '../actions';
import type { FiatDeposit } from '../records';
import { refreshFiatDeposit } from './following';

const commandPath = ({ id }: FiatDeposit, command: string, currency: string) =>
  withQuery(`/api/v1/fiat_deposits/${segment(id)}/${command}`, { currency });

/** We are told once. Who presses meanwhile waits for the same answer: a proof tells us too, without a press. */
export function* watchMoneySent() {
  const presses = yield* actionChannel(confirmMoneySent, buffers.expanding<ActionOf<typeof confirmMoneySent>>());
  while (true) {
    yield* handleConfirmMoneySent(yield* take(presses));
    for (const { payload } of yield* flush(presses)) payload.callback?.();
  }
}

function* handleConfirmMoneySent({ payload }: ActionOf<typeof confirmMoneySent>) {
  const { currentFiatDeposit, currency, callback } = payload;
  yield* put(clearFlashMessages()); // an earlier failure is over
  try {
    const path = commandPath(currentFiatDeposit, 'confirm_money_sent', currency);
    yield* put(storeFiatDeposit({ fiatDeposit: yield* postOnce<FiatDeposit>(path, {}) }));
  } catch (error) {
    yield* put(addFlashMessage({ type: 'danger', message: failureOf(error).message }));
    yield* refreshFiatDeposit(`${currentFiatDeposit.id}`); // it has moved on, perhaps
  } finally {
    callback?.();
  }
}

/** The answer does not say how the deposit stands. Without live news it would still ask for the money. */
export function* handleCancelFiatDeposit({ payload }: ActionOf<typeof cancelFiatDeposit>) {
  const { currentFiatDeposit, currency, successMessage, reason } = payload;
  try {
    yield* postOnce(commandPath(currentFiatDeposit, 'cancel', currency), { reason });
    yield* put(cancelFiatDepositSuccess());
    noticeSuccess(successMessage);
  } catch (error) {
    noticeError(failureOf(error).message);
  }
  yield* refreshFiatDeposit(`${currentFiatDeposit.id}`);
}
