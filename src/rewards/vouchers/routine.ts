/*
 * Loads the usable vouchers on each loadRewardCenterItems until logout, and puts either the answer
 * or the message of the failure. getAvailableVouchers catches nothing itself, so a caller other
 * than load has to handle a failed request.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { selectServerEnv } from '@/core/env';
import { failureOf, get } from '@/core/http';
import { type RootState, untilLogout } from '@/core/store';
import { loadRewardCenterItems, loadRewardCenterItemsError, loadRewardCenterItemsSuccess } from './actions';
import { SCOPED, type UserVouchers } from './records';

export const watchRewardCenterItems = untilLogout(function* () {
  // A new load cancels the one still under way, so that an older answer cannot replace a newer
  // one.
  yield* takeLatest(loadRewardCenterItems, load);
});

function* load() {
  try {
    yield* put(loadRewardCenterItemsSuccess(yield* getAvailableVouchers()));
  } catch (caught) {
    const { message: error } = failureOf(caught);
    yield* put(loadRewardCenterItemsError({ error }));
  }
}

/** The vouchers that the user can use now, in the country that they look at. */
export function* getAvailableVouchers() {
  // Read at each call, so a load after a change of country asks for the new country.
  const country_code = yield* select((state: RootState) => selectServerEnv(state, 'current_country'));
  const query = { country_code, scoped: SCOPED.AVAILABLE };
  return yield* call(get<UserVouchers>, '/api/v1/user/user_vouchers', query);
}
