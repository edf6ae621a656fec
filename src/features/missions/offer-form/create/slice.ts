/*
 * Keeps how the creation of an offer stands, not the offer itself. The request clears the old
 * error, since the dialog empties the form only if there is none when loading ends.
 */
import type { ApiError } from '@/core/http';
import { defineSlice } from '@/core/store';
import { createMissionOffer, createMissionOfferError, createMissionOfferSuccess } from './actions';

export const createMissionOfferSlice = defineSlice({
  key: 'createMissionOffer',
  initial: {} as { loading?: boolean; error?: ApiError | null },
  on: on => {
    on(createMissionOffer, () => ({ loading: true, error: null }));
    on(createMissionOfferSuccess, () => ({ loading: false, error: null }));
    on(createMissionOfferError, (_, { error }) => ({ loading: false, error }));
  },
  resetAtLogout: true,
});
