import { call, put, select } from 'typed-redux-saga';
import { selectUserId } from '@/core/session';
import { getAsyncStorageItem, setAsyncStorageItem } from '@/core/storage';
import type { ActionOf } from '@/core/store';
import type { createTradeSuccess } from '../../opening/page/actions';
import { type setIsTermsOfTradeConfirmed, termsRecalled } from '../actions';
import { selectRef } from '../state/trade';

/** Longer than anybody has to pay. */
const DAY = 24 * 60 * 60_000;
const agreedBy = (ref: string) => `termsAgreedBy:${ref}`;

/** The device keeps who agreed: an ended session or a restart does not put the terms before the payment once more. */
function* keepTerms(ref?: string) {
  const user = yield* select(selectUserId);
  if (ref && user !== undefined) yield* call(setAsyncStorageItem, agreedBy(ref), user, { TTL: DAY });
}

export function* keepConfirmedTerms({ payload }: ActionOf<typeof setIsTermsOfTradeConfirmed>) {
  if (payload) yield* keepTerms(yield* select(selectRef));
}

export function* keepTermsOfOpened({ payload: opened }: ActionOf<typeof createTradeSuccess>) {
  yield* keepTerms(opened?.ref);
}

/** Only whoever agreed has read them. */
export function* recallTerms(ref: string) {
  const user = yield* call(getAsyncStorageItem<number>, agreedBy(ref));
  if (user !== undefined && user === (yield* select(selectUserId))) yield* put(termsRecalled(ref));
}
