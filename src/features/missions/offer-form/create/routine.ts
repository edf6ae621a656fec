/*
 * Posts a new offer and tells the outcome to the slice by an action and to the user by a toast.
 */
import { put, takeLeading } from 'typed-redux-saga';
import { failureOf, postOnce } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { createMissionOffer, createMissionOfferError, createMissionOfferSuccess } from './actions';

/** Whoever presses twice pays for one offer. */
export function* watchCreateMissionOffer() {
  // A request that comes while one is running is dropped, not queued.
  yield* takeLeading(createMissionOffer, create);
}

function* create({ payload }: ActionOf<typeof createMissionOffer>) {
  try {
    yield* postOnce('/api/v1/my_mission_offers', payload);
    // This ends loading without an error, which is the dialog's sign to empty the form.
    yield* put(createMissionOfferSuccess());
    noticeSuccess(translate('create_mission_offer_successfully'));
  } catch (thrown) {
    const error = failureOf(thrown);
    yield* put(createMissionOfferError({ error }));
    noticeError(error.message);
  }
}
