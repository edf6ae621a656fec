/*
 * Holds what the page of saved addresses draws: the current page of the list, whether the form is
 * open, and how a load or a removal stands. Each request clears what the last one left behind, and
 * its outcome ends the waiting.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import {
  deleteSavedAddress,
  deleteSavedAddressError,
  deleteSavedAddressFailedWithWrongAuthy,
  deleteSavedAddressSuccess,
  fetchSavedAddresses,
  fetchSavedAddressesError,
  fetchSavedAddressesSuccess,
  setVisibleCreateSavedAddressForm,
} from '../actions';
import type { SavedAddress } from '../records';

interface SavedAddressesState {
  /** Until the first page has come, too. */
  loading: boolean;
  /** The form for a new one is open. */
  creating: boolean;
  deleting: boolean;
  /** Why the last load failed. */
  error: string | null;
  savedAddresses: SavedAddress[];
  meta?: PagingMeta;
  /** The code that the server refused for a removal. */
  wrongAuthyCode?: string;
}

export const settingsSavedAddresses = defineSlice({
  key: 'settingsSavedAddresses',
  initial: {
    loading: true,
    creating: false,
    deleting: false,
    error: null,
    savedAddresses: [],
  } as SavedAddressesState,
  on: on => {
    // The addresses shown so far stay while another page loads, and also if that load fails.
    on(fetchSavedAddresses, state => ({ ...state, loading: true, error: null }));
    on(fetchSavedAddressesSuccess, (state, { saved_addresses: savedAddresses, meta }) => ({
      ...state,
      loading: false,
      error: null,
      savedAddresses,
      meta,
    }));
    on(fetchSavedAddressesError, (state, { message }) => ({ ...state, loading: false, error: message }));

    on(setVisibleCreateSavedAddressForm, (state, creating) => ({ ...state, creating }));

    // The old code must go here. The dialog closes when `deleting` ends without a refused code, so
    // one left from an earlier try would keep it open after a success.
    on(deleteSavedAddress, state => ({ ...state, deleting: true, error: null, wrongAuthyCode: undefined }));
    // The address itself stays in the list until a newly loaded page replaces it.
    on(deleteSavedAddressSuccess, state => ({ ...state, deleting: false }));
    on(deleteSavedAddressError, state => ({ ...state, deleting: false }));
    on(deleteSavedAddressFailedWithWrongAuthy, (state, wrongAuthyCode) => ({
      ...state,
      deleting: false,
      wrongAuthyCode,
    }));
  },
  resetAtLogout: true,
});
