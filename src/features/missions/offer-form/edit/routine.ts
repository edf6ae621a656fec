/*
 * Loads an offer for the edit form and saves what was changed in it. The outcome of either goes to
 * the edit slice as an action. A failed load is left to the page to show, while a save also puts
 * up a toast and, when it succeeds, leads to the offer's page.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { failureOf, get, putOnce, segment } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { stayedHere } from '@/core/location/stayedHere';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import type { MissionOffer } from '../../records';
import {
  loadMissionOfferForEdit,
  loadMissionOfferForEditError,
  loadMissionOfferForEditSuccess,
  updateMissionOffer,
  updateMissionOfferError,
  updateMissionOfferSuccess,
} from './actions';

const pathOf = (id: number | string) => `/api/v1/my_mission_offers/${segment(id)}`;

export function* watchEditMissionOffer() {
  yield* takeLatest(loadMissionOfferForEdit, load);
  // A second save during the first is dropped, while a new load replaces the one under way.
  yield* takeLeading(updateMissionOffer, update);
}

function* load({ payload: { id } }: ActionOf<typeof loadMissionOfferForEdit>) {
  try {
    const data = yield* call(get<MissionOffer>, `${pathOf(id)}/edit`);
    yield* put(loadMissionOfferForEditSuccess({ data }));
  } catch (thrown) {
    yield* put(loadMissionOfferForEditError({ error: failureOf(thrown) }));
  }
}

function* update({ payload }: ActionOf<typeof updateMissionOffer>) {
  // Set up before the request, so that the later check is about the place where the save began.
  const isStillHere = stayedHere();
  try {
    const data = yield* putOnce<MissionOffer>(pathOf(payload.id), payload);
    // The answer, not the payload, goes into the slice, so the form begins again from what the
    // server sent back.
    yield* put(updateMissionOfferSuccess({ data }));
    noticeSuccess(translate('update_mission_offer_successfully'));
    // Nobody comes back to a form that is done with.
    if (isStillHere())
      yield* put(stateGo({ type: 'root.missionOfferDetails', payload: { id: data.id, redirect: true } }));
  } catch (thrown) {
    const error = failureOf(thrown);
    yield* put(updateMissionOfferError({ error }));
    noticeError(error.message);
  }
}
