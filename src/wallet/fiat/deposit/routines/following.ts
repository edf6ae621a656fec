import { call, fork, put, select } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { get, segment } from '@/core/http';
import { selectUserId } from '@/core/session';
import { type SocketMessage, subscribe } from '@/core/socket';
import { storeFiatDeposit } from '../actions';
import type { FiatDeposit } from '../records';
import { warnOfOtherBank } from './otherBank';

/** Hears of every change of a deposit until the returned function is called. */
export function* joinFiatDeposit(id: string) {
  const channel = `${yield* select(selectUserId)}:fiat_deposit_channel_${id}`;
  const leave = yield* subscribe<FiatDeposit>({ channel, event: 'updated', callback: handleFiatDepositUpdated });
  yield* fork(refreshFiatDeposit, id); // what changed before the channel was joined
  return leave;
}

/** A deposit moved on. */
export function* handleFiatDepositUpdated(fiatDeposit: SocketMessage<FiatDeposit>) {
  yield* put(storeFiatDeposit({ fiatDeposit }));
  yield* warnOfOtherBank(fiatDeposit, fiatDeposit.from_bank_name);
}

export function* refreshFiatDeposit(id: string) {
  try {
    yield* put(
      storeFiatDeposit({ fiatDeposit: yield* call(get<FiatDeposit>, `/api/v1/fiat_deposits/${segment(id)}`) }),
    );
  } catch (error) {
    reportError(error, { id }); // what is shown stays until there is news
  }
}
