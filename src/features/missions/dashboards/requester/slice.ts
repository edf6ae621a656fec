/*
 * Keeps the state of the requester's dashboard: missions by status and, beside them, the
 * requester's offers with a loading flag and an error of their own. Both halves share one slice
 * but change apart: keepLists wires the mission lists to the requesterMissions actions, while
 * changeOffers rewrites the offers alone. Loading the offers or deleting one raises the same flag,
 * and the success or error action that follows lowers it.
 */
import type { ApiError } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import type { MissionOffer } from '../../records';
import { emptyLists, keepLists, type MissionLists, missionListActions } from '../missionLists';
import {
  deleteDashboardMissionOffer,
  deleteDashboardMissionOfferError,
  deleteDashboardMissionOfferSuccess,
  loadDashboardMissionOffers,
  loadDashboardMissionOffersError,
  loadDashboardMissionOffersSuccess,
} from './actions';

export const requesterMissions = missionListActions('REQUESTER');

interface OwnOffers {
  /** The list is on its way, or one of them is being deleted. */
  loading: boolean;
  error: ApiError | null;
  /**
   * An object with number keys lists them in ascending order, so 12 before 7 would come out as 7,
   * 12. Hence offerIds beside it, and the two have to change together.
   */
  offers: Record<number, MissionOffer>;
  /** In the servers' order. */
  offerIds: number[];
  meta: PagingMeta | null;
}
interface RequesterDashboardState {
  missions: MissionLists;
  offers: OwnOffers;
}

const nothing = { offers: {}, offerIds: [], meta: null };
const initial: RequesterDashboardState = { missions: emptyLists, offers: { loading: false, error: null, ...nothing } };

const changeOffers = (state: RequesterDashboardState, next: Partial<OwnOffers>) => ({
  ...state,
  offers: { ...state.offers, ...next },
});

/** What somebody offers to others, and the missions that came of it. */
export const requesterDashboard = defineSlice({
  key: 'requesterDashboard',
  initial,
  on: on => {
    keepLists(on, requesterMissions, (state, status, next) => ({
      ...state,
      missions: { ...state.missions, [status]: next(state.missions[status]) },
    }));

    // The offers stay as they are meanwhile; a new try just clears the last error.
    const begin = (state: RequesterDashboardState) => changeOffers(state, { loading: true, error: null });
    on(loadDashboardMissionOffers, begin);
    on(deleteDashboardMissionOffer, begin);
    on(loadDashboardMissionOffersSuccess, (state, { offers, meta }) =>
      changeOffers(state, {
        loading: false,
        error: null,
        offers: Object.fromEntries(offers.map(one => [one.id, one])),
        offerIds: offers.map(({ id }) => id),
        meta,
      }),
    );
    // Unlike a failed deletion, a failed load empties the list, its order and its meta.
    on(loadDashboardMissionOffersError, (state, { error }) =>
      changeOffers(state, { loading: false, error, ...nothing }),
    );
    // The payload is the bare id and has to be a number: the string '12' would take the offer out
    // of the record but leave 12 in offerIds, as the filter compares strictly.
    on(deleteDashboardMissionOfferSuccess, (state, deleted) => {
      const { [deleted]: _, ...offers } = state.offers.offers;
      const offerIds = state.offers.offerIds.filter(id => id !== deleted);
      return changeOffers(state, { loading: false, error: null, offers, offerIds });
    });
    // The notice says why; the list itself is all right.
    on(deleteDashboardMissionOfferError, state => changeOffers(state, { loading: false }));
  },
  resetAtLogout: true,
});
