import { call, put, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { failureOf, post } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import type { ActionOf } from '@/core/store';
import { fetchReferralInfo, setReferralJoinData } from '../actions';

export function* watchLoginReferralJoin() {
  yield* takeEvery(fetchReferralInfo, handleFetchReferralInfo);
}

/** Notes who sent the visitor, and opens the login. A link that leads to nobody keeps no newcomer out, but they read so. */
function* handleFetchReferralInfo({ payload }: ActionOf<typeof fetchReferralInfo>) {
  const { referral_code, coin_gift_ref, params } = payload;
  let reason: string | undefined;
  try {
    const sender = yield* call(post<object>, '/api/v1/referral_trackings/ip', payload);
    yield* put(setReferralJoinData({ referral_code, coin_gift_ref, ...params, ...sender }));
  } catch (error) {
    if (failureOf(error).status === 404) reason = 'login_invitation_unknown';
    else reportError(error);
  }
  yield* put(stateGo({ type: 'root.login', payload: { mode: 'home', reset: true, ...(reason && { reason }) } }));
}
