import { call, put, select, takeEvery } from 'typed-redux-saga';
import { stateGo } from '@/core/location/actions';
import { promptForLogin, selectIsLoggedIn, setAfterLoginState } from '@/core/session';
import type { ActionOf } from '@/core/store';
import { prepareOffer, setPreparedOffer } from './actions';

const HALF_AN_HOUR = 1_800_000;
const offerCreateProceed = { type: 'root.offerCreateProceed' };

export function* watchOfferPreparator() {
  yield* takeEvery(prepareOffer, handlePrepareOffer);
}

/** Keeps the offer as long as a login may take, and leads on: through the login when nobody is signed in. */
export function* handlePrepareOffer({ payload: offer }: ActionOf<typeof prepareOffer>) {
  const isLoggedIn = yield* select(selectIsLoggedIn);
  yield* put(setPreparedOffer({ offer, TTL: Date.now() + HALF_AN_HOUR }));
  if (isLoggedIn) {
    yield* put(stateGo(offerCreateProceed));
    return;
  }
  yield* call(setAfterLoginState, offerCreateProceed);
  yield* call(promptForLogin);
}
