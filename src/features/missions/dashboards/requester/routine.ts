/*
 * Does the server work of the requester dashboard: the missions by tab, the list of offers, and
 * deletion. Results go to the store as actions, and a deletion also ends in a notice to the user.
 */
import { call, fork, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { deleteOffer } from '../../deleteOffer';
import type { MissionOffer } from '../../records';
import { watchMissionLists } from '../loadMissions';
import {
  deleteDashboardMissionOffer,
  deleteDashboardMissionOfferError,
  deleteDashboardMissionOfferSuccess,
  loadDashboardMissionOffers,
  loadDashboardMissionOffersError,
  loadDashboardMissionOffersSuccess,
} from './actions';
import { requesterMissions } from './slice';

const PATH = '/api/v1/my_mission_offers';

interface Answer {
  my_mission_offers: MissionOffer[];
  meta: PagingMeta;
}

export function* watchRequesterDashboard() {
  // This must be a fork: a call would wait for the endless watchers inside, and the two lines
  // below would never run.
  yield* fork(watchMissionLists, requesterMissions, { is_requester: true });
  yield* takeLatest(loadDashboardMissionOffers, load);
  // While one deletion runs, further ones are ignored, so a second press can't send it twice.
  yield* takeLeading(deleteDashboardMissionOffer, remove);
}

function* load({ payload: { page, country_codes = [] } }: ActionOf<typeof loadDashboardMissionOffers>) {
  try {
    // Page 0 or none becomes 1. Spreading false adds nothing, so an empty choice leaves
    // country_codes out of the query.
    const query = { page: page || 1, ...(country_codes.length > 0 && { country_codes }) };
    const { my_mission_offers: offers, meta } = yield* call(get<Answer>, PATH, query);
    yield* put(loadDashboardMissionOffersSuccess({ offers, meta }));
  } catch (error) {
    yield* put(loadDashboardMissionOffersError({ error: failureOf(error) }));
  }
}

function* remove({ payload: { id } }: ActionOf<typeof deleteDashboardMissionOffer>) {
  try {
    // A failure has to throw here, or the success lines below would run.
    yield* deleteOffer(id);
    yield* put(deleteDashboardMissionOfferSuccess(id));
    noticeSuccess(translate('delete_mission_offer_successfully'));
  } catch (thrown) {
    const error = failureOf(thrown);
    yield* put(deleteDashboardMissionOfferError({ error }));
    noticeError(error.message);
  }
}
