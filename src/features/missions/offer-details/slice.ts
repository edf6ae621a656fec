/*
 * Holds the one offer that the details page shows, with the state of its last request. A load or a
 * deletion raises loading and clears the error; live news is merged into the offer without
 * touching loading. A failed load empties the data, while a failed deletion leaves the offer in
 * place beside the error.
 */
import type { ApiError } from '@/core/http';
import { defineSlice } from '@/core/store';
import type { MissionOffer } from '../records';
import {
  deleteMissionOffer,
  deleteMissionOfferError,
  deleteMissionOfferSuccess,
  loadMissionOffer,
  loadMissionOfferError,
  loadMissionOfferSuccess,
  updateMissionOffer,
} from './actions';

interface MissionOfferDetailsState {
  /** It is being loaded, or deleted. */
  loading: boolean;
  error: ApiError | null;
  /**
   * Empty until an offer is loaded, so a reader has to check the id before taking it for a whole
   * one.
   */
  data: MissionOffer | Partial<MissionOffer>;
}

export const missionOfferDetails = defineSlice({
  key: 'missionOfferDetails',
  initial: { loading: false, error: null, data: {} } as MissionOfferDetailsState,
  on: on => {
    on(loadMissionOffer, state => ({ ...state, loading: true, error: null }));
    on(loadMissionOfferSuccess, (_, { data }) => ({ loading: false, error: null, data }));
    on(loadMissionOfferError, (_, { error }) => ({ loading: false, error, data: {} }));
    // News with a wip_count of 3 changes that field and keeps those it doesn't mention. News about
    // another offer returns the same state object, which counts as no change.
    on(updateMissionOffer, (state, news) =>
      state.data.id === news.id ? { ...state, error: null, data: { ...state.data, ...news } } : state,
    );
    on(deleteMissionOffer, state => ({ ...state, loading: true, error: null }));
    // Its owner may have opened another one meanwhile.
    on(deleteMissionOfferSuccess, (state, { id }) =>
      String(state.data.id) === String(id) ? { loading: false, error: null, data: {} } : state,
    );
    on(deleteMissionOfferError, (state, { error }) => ({ ...state, loading: false, error }));
  },
  resetAtLogout: true,
});
