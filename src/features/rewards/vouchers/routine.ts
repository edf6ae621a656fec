/*
 * Loads the user's vouchers whenever the load action comes and puts the list or the error message
 * for the slice. Fetching is apart in getVouchers, so other routines can use it without changing
 * the slice; they then have to catch its failures themselves.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { selectServerEnv } from '@/core/env';
import { failureOf, get } from '@/core/http';
import { type ActionOf, type RootState, untilLogout } from '@/core/store';
import { loadRewardCenterItems, loadRewardCenterItemsError, loadRewardCenterItemsSuccess } from './actions';
import { SCOPED, type UserVouchers, type VoucherScope } from './records';

export const watchRewardCenterItems = untilLogout(function* () {
  // Only the latest load may finish. The slice notes the scope at the request, so a late answer
  // for the earlier scope would be filed under the wrong one.
  yield* takeLatest(loadRewardCenterItems, endsRefresh(load));
});

function* load({ payload }: ActionOf<typeof loadRewardCenterItems>) {
  try {
    // Without a payload, or without a scope in it, undefined is passed on and getVouchers falls
    // back to the available ones.
    yield* put(loadRewardCenterItemsSuccess(yield* getVouchers(payload?.scoped)));
  } catch (caught) {
    const { message: error } = failureOf(caught);
    yield* put(loadRewardCenterItemsError({ error }));
  }
}

/** The user's vouchers in the country that they look at: those that can be used now, unless others are asked for. */
export function* getVouchers(scoped: VoucherScope = SCOPED.AVAILABLE) {
  const country_code = yield* select((state: RootState) => selectServerEnv(state, 'current_country'));
  return yield* call(get<UserVouchers>, '/api/v1/user/user_vouchers', { country_code, scoped });
}
