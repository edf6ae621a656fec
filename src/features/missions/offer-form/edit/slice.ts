/*
 * Holds the offer being edited, with one loading flag and one error shared by loading and saving.
 * A failed load leaves no offer, but a failed save keeps the one there was, since the form is
 * built from it.
 */
import type { ApiError } from '@/core/http';
import { defineSlice } from '@/core/store';
import type { MissionOffer } from '../../records';
import {
  loadMissionOfferForEdit,
  loadMissionOfferForEditError,
  loadMissionOfferForEditSuccess,
  updateMissionOffer,
  updateMissionOfferError,
  updateMissionOfferSuccess,
} from './actions';

interface EditMissionOfferState {
  /** The offer is on its way, or what was changed is. */
  loading: boolean;
  error: ApiError | null;
  data: MissionOffer | null;
}

export const editMissionOffer = defineSlice({
  key: 'editMissionOffer',
  initial: { loading: false, error: null, data: null } as EditMissionOfferState,
  on: on => {
    on(loadMissionOfferForEdit, state => ({ ...state, loading: true, error: null }));
    on(loadMissionOfferForEditSuccess, (_, { data }) => ({ loading: false, error: null, data }));
    on(loadMissionOfferForEditError, (_, { error }) => ({ loading: false, error, data: null }));
    on(updateMissionOffer, state => ({ ...state, loading: true, error: null }));
    // Fields that the answer lacks keep their earlier values; with no offer stored, spreading null
    // adds nothing.
    on(updateMissionOfferSuccess, (state, { data }) => ({
      loading: false,
      error: null,
      data: { ...state.data, ...data },
    }));
    on(updateMissionOfferError, (state, { error }) => ({ ...state, loading: false, error }));
  },
  resetAtLogout: true,
});
