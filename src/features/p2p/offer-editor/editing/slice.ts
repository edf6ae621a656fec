import { ApiError } from '@/core/http';
import { defineSlice } from '@/core/store';
import {
  createOfferV2,
  loadOfferForEdit,
  loadOfferForEditError,
  loadOfferForEditSuccess,
  saveOffer,
  saveOfferError,
  saveOfferSuccess,
  unloadOfferForEdit,
  updateWantedPrice,
} from '../actions';
import type { OfferFormValues } from '../records';

interface OfferEditState {
  /** The offer as it was when the editor opened, or when it was priced anew. */
  offer: OfferFormValues | null;
  loaded: boolean;
  /** The user's own price: while there is one, the market's is not put into the offer. */
  wantedPrice: string;
  /** Why there is nothing to edit. */
  error?: string;
  /** It is gone, or another's: asking again would not help. */
  isMissing?: boolean;
  saving: boolean;
  /** Why it was not saved. */
  saveError?: string;
}

const empty: OfferEditState = { offer: null, loaded: false, wantedPrice: '', saving: false };

export const offerEditSlice = defineSlice({
  key: 'offerEdit',
  initial: empty,
  on: on => {
    // Whatever was open before must not be taken for what is asked for now.
    on(loadOfferForEdit, ({ wantedPrice }) => ({ ...empty, wantedPrice }));
    on(loadOfferForEditSuccess, (state, { offer, loaded = true }) => (offer ? { ...state, offer, loaded } : empty));
    on(loadOfferForEditError, (state, { error }) => ({
      ...state,
      error: error.message,
      isMissing: error instanceof ApiError && [403, 404].includes(error.status ?? 0),
    }));
    on(unloadOfferForEdit, () => empty);
    on(updateWantedPrice, (state, wantedPrice) => ({ ...state, wantedPrice }));

    on([saveOffer, createOfferV2], state => ({ ...state, saving: true, saveError: undefined }));
    on(saveOfferSuccess, state => ({ ...state, saving: false }));
    on(saveOfferError, (state, { error }) => ({ ...state, saving: false, saveError: error.message }));
  },
  resetAtLogout: true,
});
