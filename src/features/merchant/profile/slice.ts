/*
 * Keeps the owner's profile together with the state of its edit form, a running save and the last
 * load error. The routine's actions move it on, and logout resets it.
 */
import { defineSlice } from '@/core/store';
import {
  hideMerchantProfileEditForm,
  loadMerchantProfile,
  loadMerchantProfileError,
  loadMerchantProfileSuccess,
  showMerchantProfileEditForm,
  updateMerchantProfile,
  updateMerchantProfileError,
} from './actions';
import type { MerchantProfile } from './records';

export const merchantProfile = defineSlice({
  key: 'merchantProfile',
  initial: {
    merchantProfile: null as MerchantProfile | null,
    showingMerchantProfileEditForm: false,
    submitting: false,
    error: null as string | null,
  },
  on: on => {
    // The profile already there is kept while a new one is fetched, and also when that fails.
    on(loadMerchantProfile, state => ({ ...state, error: null }));
    // Builds the whole state anew, which serves a load and a save alike: the form closes and
    // submitting ends. A load that succeeds while the form is open closes it too.
    on(loadMerchantProfileSuccess, (_, { data }) => ({
      merchantProfile: data,
      showingMerchantProfileEditForm: false,
      submitting: false,
      error: null,
    }));
    on(loadMerchantProfileError, (state, { message }) => ({ ...state, error: message }));
    on(updateMerchantProfile, state => ({ ...state, submitting: true }));
    on(updateMerchantProfileError, state => ({ ...state, submitting: false }));
    on(showMerchantProfileEditForm, state => ({ ...state, showingMerchantProfileEditForm: true }));
    on(hideMerchantProfileEditForm, state => ({ ...state, showingMerchantProfileEditForm: false }));
  },
  resetAtLogout: true,
});
