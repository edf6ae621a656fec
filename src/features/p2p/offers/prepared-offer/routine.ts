import { call, put, select, takeEvery } from 'typed-redux-saga';
import { stateGo } from '@/core/location/actions';
import { promptForLogin, selectCurrentUser, setAfterLoginState } from '@/core/session';
import { setAfterLoginState as sessionEnded } from '@/core/session/actions';
import type { ActionOf } from '@/core/store';
import { prepareOffer, setPreparedOffer } from './actions';

const HALF_AN_HOUR = 1_800_000;
const offerCreateProceed = { type: 'root.offerCreateProceed' };

/** What was prepared last. A session that ends takes it out of the store, with all that belongs to its user. */
let last: ReturnType<typeof setPreparedOffer> | undefined;

export function* watchOfferPreparator() {
  yield* takeEvery(prepareOffer, handlePrepareOffer);
  yield* takeEvery(sessionEnded, keepForOwner);
}

/** Keeps the offer as long as a login may take, and leads on: through the login when nobody is signed in. */
export function* handlePrepareOffer({ payload: offer }: ActionOf<typeof prepareOffer>) {
  const ownerId = (yield* select(selectCurrentUser))?.id;
  last = setPreparedOffer({ offer, TTL: Date.now() + HALF_AN_HOUR, ownerId });
  yield* put(last);
  if (ownerId !== undefined) {
    yield* put(stateGo(offerCreateProceed));
    return;
  }
  yield* call(setAfterLoginState, offerCreateProceed);
  yield* call(promptForLogin);
}

/** The session ended while the offer was being published: it goes on once its owner, and nobody else, is back. */
function* keepForOwner({ payload: { type, leftBy } }: ActionOf<typeof sessionEnded>) {
  if (type === offerCreateProceed.type && leftBy !== undefined && leftBy === last?.payload.ownerId) yield* put(last);
}
