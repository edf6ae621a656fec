import { call, fork, put, select } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { get, segment } from '@/core/http';
import { selectUserId } from '@/core/session';
import { type SocketMessage, subscribe } from '@/core/socket';
import { storeFiatDeposit } from '../actions';
import type { FiatDeposit } from '../records';
import { selectFiatDeposit } from '../slice';
import { warnOfOtherBank } from './otherBank';

/** Hears of every change of a deposit until the returned function is called. */
export function* hearFiatDeposit(id: string) {
  const channel = `${yield* select(selectUserId)}:fiat_deposit_channel_${id}`;
  return yield* subscribe<FiatDeposit>({ channel, event: 'updated', callback: handleFiatDepositUpdated });
}

/** The same, with what changed before the channel was joined. */
export function* joinFiatDeposit(id: string) {
  const leave = yield* hearFiatDeposit(id);
  yield* fork(refreshFiatDeposit, id);
  return leave;
}

/** A deposit moved on. */
export function* handleFiatDepositUpdated(fiatDeposit: SocketMessage<FiatDeposit>) {
  yield* put(storeFiatDeposit({ fiatDeposit }));
  yield* warnOfOtherBank(fiatDeposit, fiatDeposit.from_bank_name);
}

/** Asks how a deposit stands. What is heard of it meanwhile is newer than the answer. */
export function* pullFiatDeposit(id: string) {
  const known = yield* select(selectFiatDeposit(id));
  const fiatDeposit = yield* call(get<FiatDeposit>, `/api/v1/fiat_deposits/${segment(id)}`);
  if (known === (yield* select(selectFiatDeposit(id)))) yield* put(storeFiatDeposit({ fiatDeposit }));
}

export function* refreshFiatDeposit(id: string) {
  try {
    yield* pullFiatDeposit(id);
  } catch (error) {
    reportError(error, { id }); // what is shown stays until there is news
  }
}
