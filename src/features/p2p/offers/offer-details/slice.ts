/*
 * Holds the offer shown on its page together with the state of loading it and of blocking its
 * owner. Loading starts over from `initial`; the answers then fill in the offer or the errors.
 * Answers about blocking count only while an offer of that same owner is open.
 */
import { defineSlice, type RootState } from '@/core/store';
import type { OfferRecord } from '../records';
import {
  loadOffer,
  loadOfferError,
  loadOfferSuccess,
  updateBlocking,
  updateBlockingError,
  updateBlockingSuccess,
  updateOffer,
} from './actions';

interface OfferDetails {
  offer: OfferRecord | null;
  gettingOffer: boolean;
  /**
   * Set for every failed load, so a 404 sets both this and `offerNotFound`.
   */
  errorGettingOffer: boolean;
  offerNotFound: boolean;
  blockUpdating: boolean;
  blockUpdateError: boolean;
}

const initial: OfferDetails = {
  offer: null,
  gettingOffer: false,
  errorGettingOffer: false,
  offerNotFound: false,
  blockUpdating: false,
  blockUpdateError: false,
};

/**
 * Narrows the type too, so callers may spread `state.offer`. With no offer open it is false,
 * whatever `of` is.
 */
const isOwner = (state: OfferDetails, of?: { username: string }): state is OfferDetails & { offer: OfferRecord } =>
  state.offer !== null && state.offer.username === of?.username;

/** The offer that is open on its own page. */
export const offerDetailsSlice = defineSlice({
  key: 'offerDetails',
  initial,
  on: on => {
    // Drops the former offer and its errors at once, also when the same offer is loaded again.
    on(loadOffer, () => ({ ...initial, gettingOffer: true }));
    on(loadOfferSuccess, (state, offer) => ({ ...state, offer, gettingOffer: false }));
    on(loadOfferError, (state, { status }) => ({
      ...state,
      offerNotFound: status === 404,
      errorGettingOffer: true,
      gettingOffer: false,
    }));
    // Replaces the record whole, without merging, and leaves the flags alone.
    on(updateOffer, (state, offer) => ({ ...state, offer }));

    on(updateBlocking, state => ({ ...state, blockUpdating: true, blockUpdateError: false }));
    // If the reader has gone from one owner's offer to another's in the meantime, the late answer
    // changes nothing; the load in between has already reset `blockUpdating`.
    on(updateBlockingSuccess, (state, blocked_by_current_user, { meta }) =>
      isOwner(state, meta)
        ? { ...state, blockUpdating: false, offer: { ...state.offer, blocked_by_current_user } }
        : state,
    );
    on(updateBlockingError, (state, _, { meta }) =>
      isOwner(state, meta) ? { ...state, blockUpdating: false, blockUpdateError: true } : state,
    );
  },
});

export const selectOfferDetails = (state: RootState) => offerDetailsSlice.select(state);
export const selectShownOffer = (state: RootState) => selectOfferDetails(state).offer;
