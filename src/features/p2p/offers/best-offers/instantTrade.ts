import { call, put, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { post } from '@/core/http';
import { setCurrentUser } from '@/core/session/actions';
import type { CurrentUserRecord } from '@/core/session/records';
import type { ActionOf } from '@/core/store';
import { setP2pInstantTradeToggleValue } from './actions';

interface Remembered {
  success: boolean;
  user?: CurrentUserRecord;
}

/** Remembers for the next visit whether the user pays from the money they have here. */
export function* watchP2pQuickTrade() {
  yield* takeEvery(setP2pInstantTradeToggleValue, remember);
}

function* remember({ payload: { toggleValue } }: ActionOf<typeof setP2pInstantTradeToggleValue>) {
  try {
    const path = '/api/v1/users/remember_instant_trade_toggle';
    const { success, user } = yield* call(post<Remembered>, path, { state: toggleValue });
    if (success && user) yield* put(setCurrentUser(user));
  } catch (error) {
    reportError(error); // the switch holds for this visit all the same
  }
}
