/*
 * Keeps what the contact form and the programme page show about their requests. Each request
 * raises its own flag when asked for and lowers it on success or failure, so neither page's
 * progress touches the other's.
 */
import { defineSlice } from '@/core/store';
import {
  activatePartner,
  activatePartnerError,
  activatePartnerSuccess,
  submitContact,
  submitContactError,
  submitContactSuccess,
} from './actions';

/** Both pages for partners: the form for everybody, and the programme for users. */
export const partnersSlice = defineSlice({
  key: 'partners',
  initial: {
    submitting: false,
    successMessage: null as string | null,
    errorMessage: null as string | null,
    activating: false,
  },
  on: on => {
    // Both old messages go at once, so an earlier outcome never stands beside a running request.
    on(submitContact, state => ({ ...state, submitting: true, errorMessage: null, successMessage: null }));
    on(submitContactSuccess, (state, successMessage) => ({ ...state, submitting: false, successMessage }));
    // Also called with null, which only clears the message once its time is up.
    on(submitContactError, (state, errorMessage) => ({ ...state, submitting: false, errorMessage }));
    on(activatePartner, state => ({ ...state, activating: true }));
    on(activatePartnerSuccess, state => ({ ...state, activating: false }));
    on(activatePartnerError, state => ({ ...state, activating: false }));
  },
  resetAtLogout: true,
});
